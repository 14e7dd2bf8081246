namespace Quenvell.Data;

/// <summary>The settings of all effects over the interface.</summary>
public sealed class UIFXModel
{
    public Dictionary<UIFXTypeEnum, UIFXSO> RegisteredUIFXSO { get; set; } = [];
}
