namespace Quenvell.UI;

/// <summary>
/// Lists the blueprints. The current research comes first, then what the player needs and what civilizations ask for. Blueprints that the player has come last.
/// </summary>
public sealed class ResearchStationWindowController : SceneComponent
{
    private const int Isotopes = 0;
    private const int Compounds = 1;

    [Content] private readonly TabBar _tabs = null!;
    [Content] private readonly ScrollView _list = null!;
    [Content] private readonly ItemList _rows = null!;

    [Service] private readonly ResearchStationManager _station = null!;
    [Service] private readonly BlueprintMediator _blueprints = null!;
    [Service] private readonly WantedProduct _wanted = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created() => _tabs.Changed += _ =>
    {
        _list.Offscreen = 0;
        Refresh();
    };

    protected override void Enabled()
    {
        _signalBus.Subscribe<RegisterTimeSignal>(signal => OnTimer(signal.Id), WhileEnabled);
        _signalBus.Subscribe<ResearchStationProductionCompletedSignal>(Refresh, WhileEnabled);
        _tabs.Select(InOrder(FindWanted()).First().IsIsotope ? Isotopes : Compounds);
        _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.ResearchStationIntroductionTutorial));
    }

    private void OnTimer(CompletedActionTypeEnum timer)
    {
        if (timer == _station.Timer) Refresh();
    }

    private void Refresh()
    {
        var running = _station.InProduction;
        var wanted = FindWanted();
        var shown = InOrder(wanted).Where(blueprint => blueprint.IsIsotope == (_tabs.Selected == Isotopes)).ToList();
        var first = shown.Find(blueprint => blueprint != running && !_blueprints.IsBlueprintUnlocked(blueprint.Type));
        _rows.Show<ResearchRow, BlueprintSO>(shown, (row, blueprint) =>
        {
            row.Show(blueprint, _station.CostOf(blueprint, 1));
            row.Chosen = () => _station.TryStart(blueprint);
            if (blueprint == running) row.ShowRunning($"{_station.Structure}", _station.Timer);
            else if (_blueprints.IsBlueprintUnlocked(blueprint.Type)) row.ShowOwned(blueprint.DisplayName);
            else row.ShowOpen(running is null, blueprint == wanted, blueprint == first);
        });
    }

    private IEnumerable<BlueprintSO> InOrder(BlueprintSO? wanted)
    {
        return _station.Choice.OrderBy(RankOf).ThenBy(blueprint => !_station.CanPay(blueprint));

        int RankOf(BlueprintSO blueprint)
        {
            if (blueprint == _station.InProduction) return 0;
            if (_blueprints.IsBlueprintUnlocked(blueprint.Type)) return 4;
            return blueprint == wanted ? 1 : 2;
        }
    }

    /// <summary>Returns null if the player already has the blueprint.</summary>
    private BlueprintSO? FindWanted() => _wanted.Find() is (var resource, _)
        ? _station.Choice.FirstOrDefault(blueprint => blueprint.MainProduct == resource && !_blueprints.IsBlueprintUnlocked(blueprint.Type))
        : null;
}
