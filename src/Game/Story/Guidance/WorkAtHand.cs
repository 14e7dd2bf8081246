namespace Quenvell.Game;

/// <summary>What the player can do for an errand wherever he is: fill an epoch with what he has, or take what is missing out of the level pass.</summary>
public sealed class WorkAtHand(ErrandPlaces places, GuidedWay way, PlayerArrowAim arrow, CameraModel camera, SignalBus signalBus)
{
    /// <summary>Null if he has to go somewhere.</summary>
    public (string Note, Action Begin)? Find(Errand errand)
    {
        if (places.Find(errand) is not { } place) return null;
        if (place.Layer == LayerTypeEnum.None)
            return ("You have enough: pour it in", () => signalBus.Fire(new GameProgressSceneSignal { State = true }));
        if (places.FindInLevelPass(place) is not { } missing) return null;
        var window = new WindowSignal { WindowType = WindowTypeEnum.LevelPassWindow, State = true };
        return ($"{ResourceTexts.NameOf(missing, 2)} in the level pass", () => signalBus.Fire(window));
    }

    /// <summary>The player has chosen in a window what he is after: he begins it at once, or is shown the way there.</summary>
    public void SetOut(Errand? aim)
    {
        signalBus.Fire(new CloseAllWindowsSignal());
        if (aim is { } errand && Find(errand) is var (_, begin)) begin();
        else (FindWay() ?? way.Ask)();
    }

    /// <summary>Takes him to where a lesson wants him, else along the guided way. Null where neither leads on.</summary>
    public Action? FindWay() =>
        arrow.Wanted is { } place ? () => camera.InvokeFly(place)
        : way is { Goal: not null, IsReached: false } ? way.Ask
        : null;
}
