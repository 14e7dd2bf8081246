namespace Quenvell.Models.Enums.UI;

/// <summary>Whether an effect is drawn above or below the interface.</summary>
public enum UIFXDisplayLayerTypeEnum
{
    Foreground = 0,
    Background = 1,
}
