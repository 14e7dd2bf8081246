/*
 * Shows one building site and leads the player to it. Show must run before a click, since it
 * stores the building that the handler from Created travels to. The texts, costs and marker are
 * worked out only in Show, so a change in resources appears after the next call.
 */
namespace Quenvell.UI;

/// <summary>A row with a building site that waits for resources: what the building does, what is still missing, and the way there.</summary>
public sealed class SiteRow : SceneComponent
{
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Label _wait = null!;
    [Content] private readonly RequirementList _costs = null!;
    [Content] private readonly Button _goButton = null!;
    [Content] private readonly Widget _nextStep = null!;

    [Service] private readonly StructureSitesSO _sites = null!;
    [Service] private readonly StructureManager _structures = null!;
    [Service] private readonly QuestManager _quests = null!;
    [Service] private readonly PriceOutlook _outlook = null!;
    [Service] private readonly WayToPlace _way = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private StructureTypeEnum _building;

    public void Show(StructureContainer building)
    {
        _building = building.StructureType;
        var site = _sites.Sites[_building];
        // Can hold entries of zero for resources that are already complete. The wait is told from
        // all entries, the cost list leaves those out: of 30 and 0 missing, only the 30 is listed.
        var missing = _structures.GetMissing(_building, building.Resources);
        (_name.Text, _note.Text, _wait.Text) = (site.StructureName, site.Purpose, _outlook.TellWait(missing));
        _costs.Show(missing.Where(static cost => cost.Value > 0).ToDictionary());
        // Without an open mission of this kind the left side is null, which equals no building, so
        // the marker stays hidden.
        _nextStep.Active = _quests.FindOpen(MissionTypeEnum.BuildCorrect)?.TargetMissionStructureType == _building;
    }

    protected override void Created() => _goButton.Clicked += () =>
    {
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.FactoryWindow));
        _way.Take(_building);
    };
}
