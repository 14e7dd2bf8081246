namespace Quenvell.Game;

/// <summary>
/// What the player can do wherever they are: fill an epoch, take what is missing out of the level pass, make it in the factory, or open the window of a loose
/// end.
/// </summary>
public sealed class WorkAtHand(
    ErrandPlaces places, GuidedWay way, GuidedFlight flight, PlayerArrowAim arrow, CameraModel camera, SignalBus signalBus)
{
    /// <summary>The building site to which <see cref="FindWay"/> leads, or null.</summary>
    public StructureData? SiteAhead => arrow.Wanted is null ? way.Goal?.Site : null;

    /// <summary>Whether the player can choose between several star sites in sight.</summary>
    public bool IsSiteFree => arrow.Wanted is null && way is { IsReached: false, Goal: { Leave: null, IsChoice: true } };

    /// <summary>Returns null if the player has to go somewhere for the errand.</summary>
    public (string Note, Action Begin)? Find(Errand errand)
    {
        if (places.Find(errand) is not { } place) return null;
        if (place.IsAnywhere)
            return ("You have enough: pour it in", () => signalBus.Fire(new GameProgressSceneSignal { State = true }));
        if (places.FindInLevelPass(place) is { } missing)
            return ($"{ResourceTexts.TitleOf(missing)} in the level pass", () => Open(WindowTypeEnum.LevelPassWindow));
        return arrow.Wanted is null && place.Order is { } order ? (order.Tell(), () => signalBus.Fire(new FactoryWindowSignal(order))) : null;
    }

    /// <inheritdoc cref="Find(Errand)"/>
    public (string Note, Action Begin)? Find(LooseEnd end) =>
        end.Window != WindowTypeEnum.None ? ("", () => Open(end.Window)) : end.Errand is { } errand ? Find(errand) : null;

    /// <summary>Called when the player chooses their aim in a window. Begins the work at once if possible, otherwise takes the player there.</summary>
    public void SetOut(Errand? aim) => SetOut(aim is { } errand ? Find(errand)?.Begin : null);

    /// <inheritdoc cref="SetOut(Errand?)"/>
    public void SetOut(LooseEnd end) => SetOut(Find(end)?.Begin);

    /// <summary>
    /// Returns what takes the player to the place that a lesson points to, or else along the guided way. Null if nothing leads anywhere.
    /// </summary>
    public Action? FindWay() =>
        arrow.Wanted is { } place ? () => camera.InvokeFly(place)
        : way is { Goal: not null, IsReached: false } or { Goal.IsCaught: true } or { Goal.Leave: not null } ? flight.Follow
        : null;

    private void SetOut(Action? begin)
    {
        signalBus.Fire<CloseAllWindowsSignal>();
        (begin ?? way.Ask)();
    }

    private void Open(WindowTypeEnum window) => signalBus.Fire(WindowSignal.Open(window));
}
