namespace Quenvell.Game;

/// <summary>Every feature of the game, in the order in which they are built, started and ticked.</summary>
internal static class Features
{
    public static IReadOnlyList<object> All { get; } = [];
}
