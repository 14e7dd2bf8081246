namespace Quenvell.Game;

/// <summary>Opens the billboard of the player's first star.</summary>
internal sealed class ShowFirstSolarSystem(StarMediator stars, SignalBus signalBus) : ITutorialAction
{
    public TutorialStepCustomActionTypeEnum Type => TutorialStepCustomActionTypeEnum.ShowSimplifiedSolarSystemBillboardDiegetic;

    public void Run(TutorialStepSO step)
    {
        if (stars.GetFirstStarData() is { } star) signalBus.Fire(new SimplifiedSolarSystemBillboardDiegeticActivateSignal { State = true, UID = star.StarUID });
    }
}
