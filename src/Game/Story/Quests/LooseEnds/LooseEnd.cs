namespace Quenvell.Game;

/// <summary>Something that is still to be done after the story.</summary>
/// <param name="Paid">The flag that the reward was paid. It also identifies the loose end.</param>
/// <param name="Describe">Returns a text that helps to do it.</param>
/// <param name="Outcome">The text for the celebration once everything is done.</param>
/// <param name="Sign">Name of the icon.</param>
/// <param name="Count">Returns how much is done and how much there is.</param>
public sealed record LooseEnd(
    GameManagerSavableFlagKeysEnum Paid, string Name, Func<string> Describe, string Outcome, string Sign, Func<(int Done, int All)> Count)
{
    public int Done { get; private init; }

    public int All { get; private init; }

    /// <summary>Returns the errand that leads to the loose end. Null if no errand does.</summary>
    public Func<Errand>? FindErrand { get; init; }

    /// <summary>Returns how far the next step has come, since the count itself stands still meanwhile. Empty if there is nothing to tell.</summary>
    public Func<string>? TellStep { get; init; }

    /// <summary>Whether the next step is more than a day away. Until then, the player is led to other loose ends, unless they choose this one.</summary>
    public Func<bool>? MustWait { get; init; }

    /// <summary>Returns the price of the next step if the player has to save up for it. Otherwise null.</summary>
    public Func<IReadOnlyDictionary<ResourceTypeEnum, int>>? FindPrice { get; init; }

    /// <summary>Returns the part of the price that the player can have within a day.</summary>
    public Func<IReadOnlyDictionary<ResourceTypeEnum, int>>? FindNearPrice { get; init; }

    /// <summary>The window in which the loose end is done, if there is no errand.</summary>
    public WindowTypeEnum Window { get; init; }

    /// <summary>Returns a picture of what comes next: a world, a black hole or an atom. Null if the icon says enough.</summary>
    public Func<Promise?>? FindPicture { get; init; }

    /// <summary>Returns the people that comes next, so that the player can read what they ask for.</summary>
    public Func<CivilizationSO?>? FindGuest { get; init; }

    public Errand? Errand => FindErrand?.Invoke();

    public Promise? Picture => IsDone ? null : FindPicture?.Invoke();

    public CivilizationSO? Guest => IsDone ? null : FindGuest?.Invoke();

    public bool IsDone => Done >= All;

    /// <summary>Progress from 0 to 1.</summary>
    public float Part => Done / (float)All;

    /// <summary>Whether this is only a note that there is nothing to do.</summary>
    public bool IsNone => Paid == GameManagerSavableFlagKeysEnum.None;

    /// <summary>Returns the loose end with its current progress.</summary>
    public LooseEnd Recount() => Count() is var (done, all) && (done != Done || all != All) ? this with { Done = done, All = all } : this;
}
