namespace Quenvell.Game;

/// <summary>A button of a feature that lessons explain. Steps about a button that the player knows already are skipped.</summary>
public interface ITutorialButton
{
    UITypeEnum Type { get; }

    bool IsKnown { get; }
}
