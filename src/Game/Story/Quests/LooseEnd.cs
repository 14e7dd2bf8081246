namespace Quenvell.Game;

/// <summary>Something that is still to be done when the story is told.</summary>
/// <param name="Paid">The flag that it was paid.</param>
/// <param name="Name">What is to be done.</param>
/// <param name="Describe">Tells how.</param>
/// <param name="Outcome">What is so once it is done.</param>
/// <param name="Sign">Its picture.</param>
/// <param name="Count">How much of it is done, and how much there is.</param>
public sealed record LooseEnd(
    GameManagerSavableFlagKeysEnum Paid, string Name, Func<string> Describe, string Outcome, string Sign, Func<(int Done, int All)> Count)
{
    public int Done { get; private init; }

    public int All { get; private init; }

    /// <summary>What leads there. None for what is done anywhere.</summary>
    public Func<Errand>? FindErrand { get; init; }

    /// <summary>Where it is done, if nothing leads there.</summary>
    public WindowTypeEnum Window { get; init; }

    /// <summary>What comes next of it: a world, a black hole or an atom. None where its sign says enough.</summary>
    public Func<Promise?>? FindPicture { get; init; }

    /// <summary>Who comes next, for whom the player reads what they ask for.</summary>
    public Func<CivilizationSO?>? FindGuest { get; init; }

    public Errand? Errand => FindErrand?.Invoke();

    public Promise? Picture => IsDone ? null : FindPicture?.Invoke();

    public CivilizationSO? Guest => IsDone ? null : FindGuest?.Invoke();

    public bool IsDone => Done >= All;

    /// <summary>How much of it is done, from 0 to 1.</summary>
    public float Part => Done / (float)All;

    /// <summary>All loose ends are tied, and it only says so.</summary>
    public bool IsNone => Paid == GameManagerSavableFlagKeysEnum.None;

    /// <summary>The same as it stands now.</summary>
    public LooseEnd Recount() => Count() is var (done, all) && (done != Done || all != All) ? this with { Done = done, All = all } : this;
}
