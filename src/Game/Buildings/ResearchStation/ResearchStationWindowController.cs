namespace Quenvell.UI;

/// <summary>Lists what can be researched: what is under way first, then what the player can pay; what he has comes last.</summary>
public sealed class ResearchStationWindowController : SceneComponent
{
    private const int Isotopes = 0;

    [Content] private readonly TabBar _tabs = null!;
    [Content] private readonly ItemList _rows = null!;

    private ResearchStationManager _station = null!;
    private BlueprintMediator _blueprints = null!;
    private ResourcesMediator _wallet = null!;
    private SignalBus _signalBus = null!;

    public void Init(ResearchStationManager station, BlueprintMediator blueprints, ResourcesMediator wallet, SignalBus signalBus) =>
        (_station, _blueprints, _wallet, _signalBus) = (station, blueprints, wallet, signalBus);

    protected override void Created() => _tabs.Changed += _ => Refresh();

    protected override void Enabled()
    {
        _signalBus.Subscribe<RegisterTimeSignal>(signal => OnTimer(signal.Id), WhileEnabled);
        _signalBus.Subscribe<ResearchStationProductionCompletedSignal>(Refresh, WhileEnabled);
        _tabs.Select(Isotopes);
        _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.ResearchStationIntroductionTutorial));
    }

    private void OnTimer(CompletedActionTypeEnum timer)
    {
        if (timer == _station.Timer) Refresh();
    }

    private void Refresh()
    {
        var running = _station.InProduction;
        var shown = _station.Choice.Where(blueprint => blueprint.IsIsotope == (_tabs.Selected == Isotopes))
            .OrderBy(blueprint => blueprint == running ? 0 : _blueprints.IsBlueprintUnlocked(blueprint.Type) ? 3 : CanPay(blueprint) ? 1 : 2);
        _rows.Show<ResearchRow, BlueprintSO>([.. shown], (row, blueprint) =>
        {
            row.Show(blueprint, _station.CostOf(blueprint, 1));
            row.Chosen = () => _station.TryStart(blueprint);
            if (blueprint == running) row.ShowRunning($"{_station.Structure}", _station.Timer);
            else if (_blueprints.IsBlueprintUnlocked(blueprint.Type)) row.ShowOwned(blueprint.DisplayName);
            else row.ShowOpen(running is null);
        });
    }

    private bool CanPay(BlueprintSO blueprint) => _wallet.CheckIfPlayerHasRequiredResources(_station.CostOf(blueprint, 1));
}
