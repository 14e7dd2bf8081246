namespace Quenvell.Game;

/// <summary>What the player can do for an errand wherever he is: fill an epoch with what he has, or take what is missing out of the level pass.</summary>
public sealed class WorkAtHand(MissionGuide guide, SignalBus signalBus)
{
    /// <summary>Null if he has to go somewhere.</summary>
    public (string Note, Action Begin)? Find(Errand errand)
    {
        if (guide.FindPlace(errand) is not { } place) return null;
        if (place.Layer == LayerTypeEnum.None)
            return ("You have enough: pour it in", () => signalBus.Fire(new GameProgressSceneSignal { State = true }));
        if (guide.FindInLevelPass(place) is not { } missing) return null;
        var window = new WindowSignal { WindowType = WindowTypeEnum.LevelPassWindow, State = true };
        return ($"{ResourceTexts.NameOf(missing, 2)} in the level pass", () => signalBus.Fire(window));
    }
}
