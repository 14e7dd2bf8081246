namespace Quenvell.Data;

/// <summary>All bursts over the interface.</summary>
public sealed class UIFXModel
{
    public Dictionary<UIFXTypeEnum, UIFXSO> RegisteredUIFXSO { get; set; } = [];
}
