namespace Quenvell.Game;

/// <summary>Finds where the player works on errands of one kind. Features add their rules with <see cref="MissionBindings"/>.</summary>
/// <param name="Find">Returns null as long as nothing can be done.</param>
public sealed record MissionPlaceRule(MissionTypeEnum Kind, Func<Errand, MissionPlace?> Find);
