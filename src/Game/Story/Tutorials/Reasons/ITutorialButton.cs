namespace Quenvell.Game;

/// <summary>A button of a feature that lessons explain. Who has used it already is spared what teaches it.</summary>
public interface ITutorialButton
{
    UITypeEnum Type { get; }

    bool IsKnown { get; }
}
