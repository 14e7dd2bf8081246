namespace Quenvell.Game;

/// <summary>Something that is still to be done when the story is told.</summary>
/// <param name="Paid">The flag that it was paid.</param>
/// <param name="Name">What is to be done.</param>
/// <param name="Describe">Tells how.</param>
/// <param name="Outcome">What is so once it is done.</param>
/// <param name="Sign">Its picture.</param>
/// <param name="Done">How much of it is.</param>
/// <param name="All">How much there is.</param>
/// <param name="FindErrand">What leads there. None for what is done anywhere.</param>
public sealed record LooseEnd(
    GameManagerSavableFlagKeysEnum Paid, string Name, Func<string> Describe, string Outcome, string Sign, int Done, int All,
    Func<Errand>? FindErrand = null)
{
    public Errand? Errand => FindErrand?.Invoke();

    public bool IsDone => Done >= All;

    /// <summary>How much of it is done, from 0 to 1.</summary>
    public float Part => Done / (float)All;

    /// <summary>All loose ends are tied, and it only says so.</summary>
    public bool IsNone => Paid == GameManagerSavableFlagKeysEnum.None;
}
