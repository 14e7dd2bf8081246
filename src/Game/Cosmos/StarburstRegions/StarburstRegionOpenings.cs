/*
 * Adds the regions of the further areas to the first sector. It acts when the opening mission
 * completes, and checks again when a layer signal arrives, in case that moment has passed.
 * AddCentre ignores areas that have a region, so Open may run repeatedly.
 */
namespace Quenvell.Game;

/// <summary>Opens the other regions of the sector when the star formation epoch is complete.</summary>
public sealed class StarburstRegionOpenings(
    StarburstRegionManager regions, GalaxySectorController sector, StoryMilestones milestones, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<MissionCompleteSignal>(OnMission, lifetime);
        signalBus.Subscribe<SpaceActivateLayerSignal>(OpenIfDue, lifetime);
    }

    private void OnMission(MissionCompleteSignal signal)
    {
        if (signal.MissionIdType == StoryMilestones.OpensRegions) Open();
    }

    private void OpenIfDue()
    {
        var hasFirst = sector.GetDataFromSave(GalaxySectorData.FirstUID) is { IsFirstStarburstRegionBuilt: true };
        if (hasFirst && milestones.AreRegionsOpen) Open();
    }

    private void Open()
    {
        foreach (var (number, area) in sector.GetAreas(GalaxySectorData.FirstUID).Index())
        {
            // Area 0 is skipped because the manager creates its region itself in Initialize.
            if (number > 0) regions.AddCentre(GalaxySectorData.FirstUID, number, area.BlackHoleSpawnPoint.SpawnPoint);
        }
    }
}
