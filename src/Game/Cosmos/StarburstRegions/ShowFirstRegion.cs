namespace Quenvell.Game;

/// <summary>Opens the billboard of the player's first region.</summary>
internal sealed class ShowFirstRegion(StarburstRegionManager regions, SignalBus signalBus) : ITutorialAction
{
    public TutorialStepCustomActionTypeEnum Type => TutorialStepCustomActionTypeEnum.ShowStarburstRegionCenterBillboardDiegetic;

    public void Run(TutorialStepSO step) =>
        signalBus.Fire(new StarburstRegionCenterBillboardDiegeticActivateSignal { State = true, UID = regions.GetDataFromSave()[0].UID });
}
