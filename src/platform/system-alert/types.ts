export interface SystemAlertButton {
  label: string;
  onPress?: () => void;
  isDestructive?: boolean;
}

export interface SystemAlertContent {
  title: string;
  message?: string;
  /** Without any, the system's own confirm button. Every button closes the alert. */
  buttons?: SystemAlertButton[];
  /** Whether a tap outside, or the back button, closes it. */
  isDismissable?: boolean;
}

export interface SystemAlert {
  /** All texts arrive translated. */
  show(content: SystemAlertContent): void;
}
