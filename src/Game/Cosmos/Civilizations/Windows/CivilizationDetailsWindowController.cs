/*
 * Shows one town's level and the wishes of that level in a window. Open looks the town up by its
 * UID and remembers it, and Refresh draws everything from that field. Refresh runs when the window
 * is enabled and again on each signal subscribed there, until it is disabled.
 */
namespace Quenvell.UI;

/// <summary>Shows a civilization, its level and its wishes.</summary>
public sealed class CivilizationDetailsWindowController : SceneComponent, IOpenedBy<CivilizationDetailsWindowSignal>
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly Milestones _kardashev = null!;
    [Content] private readonly ScrollView _tasks = null!;
    [Content] private readonly ItemList _rows = null!;

    [Service] private readonly CivilizationManager _civilizations = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private CivilizationData? _civilization;

    public void Open(CivilizationDetailsWindowSignal signal)
    {
        _civilization = _civilizations.GetDataFromSave(signal.UID);
        _tasks.NormalizedPosition = 1;
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<RequiredCivilizationTaskSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, WhileEnabled);
        Refresh();
        _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.CivilizationDetailsTutorial));
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        // Other timers send this signal too, and only the end of a wish's timer redraws the rows.
        if (signal.Id == CompletedActionTypeEnum.CivilizationBasicTask) Refresh();
    }

    private void Refresh()
    {
        // Without a town or a level for it, the window keeps what it showed before.
        if (_civilization is not { } civilization || _civilizations.GetLevel(civilization) is not { } level) return;
        _title.Text = StringUtils.ToReadableFormatWithSpaces($"{civilization.CivilizationType}") + " Evolution";
        _kardashev.Reached = (int)civilization.KardashevScale;
        // The index is the wish's place in the level's list, the number that TownWishes compares
        // with TaskIndex, so sorting or filtering must not come before it.
        _rows.Show<RequiredCivilizationTaskPrefabController, (CivilizationBasicTaskSO Wish, int Index)>(
            [.. level.CivilizationBasicTasksSO.Select(static (wish, index) => (wish, index))],
            (row, wish) => row.Show(civilization, wish.Wish, wish.Index));
    }
}
