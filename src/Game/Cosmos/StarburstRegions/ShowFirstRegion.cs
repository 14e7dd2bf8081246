namespace Quenvell.Game;

/// <summary>Shows a beginner the billboard of his first region.</summary>
internal sealed class ShowFirstRegion(StarburstRegionManager regions, SignalBus signalBus) : ITutorialAction
{
    public TutorialStepCustomActionTypeEnum Type => TutorialStepCustomActionTypeEnum.ShowStarburstRegionCenterBillboardDiegetic;

    public void Run(TutorialStepSO step) =>
        signalBus.Fire(new StarburstRegionCenterBillboardDiegeticActivateSignal { State = true, UID = regions.GetDataFromSave()[0].UID });
}
