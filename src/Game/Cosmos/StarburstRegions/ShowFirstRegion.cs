namespace Quenvell.Game;

/// <summary>Opens the billboard of the player's first region. Both lessons use the same one, which shows a region before and after its first star.</summary>
internal abstract class ShowFirstRegion(TutorialStepCustomActionTypeEnum type, StarburstRegionManager regions, SignalBus signalBus) : ITutorialAction
{
    public TutorialStepCustomActionTypeEnum Type => type;

    public void Run(TutorialStepSO step)
    {
        if (regions.GetDataFromSave() is [var first, ..])
            signalBus.Fire(new StarburstRegionCenterBillboardDiegeticActivateSignal { State = true, UID = first.UID });
    }
}

internal sealed class ShowRegionCentre(StarburstRegionManager regions, SignalBus signalBus)
    : ShowFirstRegion(TutorialStepCustomActionTypeEnum.ShowStarburstRegionCenterBillboardDiegetic, regions, signalBus);

internal sealed class ShowRegion(StarburstRegionManager regions, SignalBus signalBus)
    : ShowFirstRegion(TutorialStepCustomActionTypeEnum.ShowStarburstRegionBillboardDiegetic, regions, signalBus);
