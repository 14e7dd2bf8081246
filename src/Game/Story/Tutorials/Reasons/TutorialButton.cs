namespace Quenvell.Game;

/// <summary>A button that lessons explain. Steps about a button that the player knows already are skipped.</summary>
public sealed record TutorialButton(UITypeEnum Type, Func<bool> IsKnown);
