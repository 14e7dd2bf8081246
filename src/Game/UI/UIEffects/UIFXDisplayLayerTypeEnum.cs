namespace Quenvell.Models.Enums.UI;

/// <summary>Whether an effect is drawn over or under the interface.</summary>
public enum UIFXDisplayLayerTypeEnum
{
    Foreground = 0,
    Background = 1,
}
