/*
 * Fills the window with one ResearchRow for each blueprint of the selected tab. A change of tab, a
 * timer registered for this station and finished research all lead to Refresh, which builds the
 * list anew from the station and the unlocked blueprints. Enabled relies on selecting the first
 * tab for the first filling.
 */
namespace Quenvell.UI;

/// <summary>Lists the blueprints. The current research comes first, and blueprints that the player has come last.</summary>
public sealed class ResearchStationWindowController : SceneComponent
{
    private const int Isotopes = 0;

    [Content] private readonly TabBar _tabs = null!;
    [Content] private readonly ScrollView _list = null!;
    [Content] private readonly ItemList _rows = null!;

    [Service] private readonly ResearchStationManager _station = null!;
    [Service] private readonly BlueprintMediator _blueprints = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created() => _tabs.Changed += _ =>
    {
        _list.Offscreen = 0;
        Refresh();
    };

    protected override void Enabled()
    {
        // A click only calls TryStart. The list learns from this signal that research has begun.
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
        // Belongs to the station, not to the tab, so a running isotope also blocks the buttons on
        // the other tab.
        var running = _station.InProduction;
        // False sorts before true: the running blueprint comes first, then the locked ones, then
        // the unlocked ones. Equal ones keep the order of Choice.
        var shown = _station.Choice.Where(blueprint => blueprint.IsIsotope == (_tabs.Selected == Isotopes))
            .OrderBy(blueprint => blueprint != running).ThenBy(blueprint => _blueprints.IsBlueprintUnlocked(blueprint.Type));
        _rows.Show<ResearchRow, BlueprintSO>([.. shown], (row, blueprint) =>
        {
            row.Show(blueprint, _station.CostOf(blueprint, 1));
            row.Chosen = () => _station.TryStart(blueprint);
            if (blueprint == running) row.ShowRunning($"{_station.Structure}", _station.Timer);
            else if (_blueprints.IsBlueprintUnlocked(blueprint.Type)) row.ShowOwned(blueprint.DisplayName);
            else row.ShowOpen(isAllowed: running is null);
        });
    }
}
