/*
 * Fills the cards of the window with star types for one region and sends the player's pick on as a
 * signal. Open shows each card anew with the region's id, and OpenStarType decides which star type
 * can be picked. StarburstRegionManager receives the pick and moves the region on to its star.
 */
namespace Quenvell.UI;

/// <summary>Lets the player choose the type of stars in a region. The choice is free, since the player pays at the site of the first star.</summary>
public sealed class StarburstRegionCenterWindowController : SceneComponent, IOpenedBy<StarburstRegionCenterConfigurationWindowSignal>
{
    [Service] private readonly StructureManager _structures = null!;
    [Service] private readonly StarSites _sites = null!;
    [Service] private readonly StarburstRegionManager _regions = null!;
    [Service] private readonly StoryMilestones _milestones = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>
    /// Index 0 is the first saved region; the manager adds one at the start if the save has none,
    /// so the list has an entry here.
    /// </summary>
    private bool HasFirstRegion => _regions.GetDataFromSave()[0].StarburstRegionState != StarburstRegionStateEnum.Center;

    public void Open(StarburstRegionCenterConfigurationWindowSignal signal)
    {
        foreach (var choice in Object.GetAllInChildren<StarburstRegionChoice>()) Show(choice, signal.UID);
    }

    private void Show(StarburstRegionChoice choice, string region)
    {
        var card = choice.Object.Get<ChoiceCard>()!;
        var multiplier = _sites.CostMultiplier;
        var star = _structures.GetBlueprint(choice.StarType);
        // A new dictionary, so the blueprint keeps its own amounts: 200 at a multiplier of 1.5
        // shows as 300.
        var price = star.Resources.ToDictionary(static pair => pair.Key, pair => pair.Value * multiplier);
        var isOpen = choice.StarType == OpenStarType();
        card.Show(star.StructureName, choice.Note, new Dictionary<ResourceTypeEnum, double>(), price);
        card.SetState(isOpen ? GoalStateEnum.Ready : GoalStateEnum.Locked, "Locked");
        card.Object.Find("Required")!.Active = isOpen;
        // Assigned, not added, so a card shown again drops the choice for the earlier region.
        card.Chosen = () => Choose(choice, region);
    }

    /// <summary>The first region gets stars of population III, all later ones get blue stragglers.</summary>
    private StructureTypeEnum OpenStarType() => _milestones.AreRegionsOpen && HasFirstRegion
        ? StructureTypeEnum.StarPopulationIIBlueStraggler
        : StructureTypeEnum.StarPopulationIII;

    private void Choose(StarburstRegionChoice choice, string region)
    {
        _signalBus.Fire(new StarburstRegionConfigurationCompleteSignal
        {
            UID = region, StarburstRegionType = choice.StarburstRegionType, StarType = choice.StarType,
        });
        _signalBus.Fire<CloseAllWindowsSignal>();
    }
}
