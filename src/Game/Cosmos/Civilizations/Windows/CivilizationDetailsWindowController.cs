namespace Quenvell.UI;

/// <summary>How far a civilization has come, and what it asks for.</summary>
public sealed class CivilizationDetailsWindowController : SceneComponent, IOpenedBy<CivilizationDetailsWindowSignal>
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly Milestones _kardashev = null!;
    [Content] private readonly ItemList _rows = null!;

    private CivilizationManager _civilizations = null!;
    private SignalBus _signalBus = null!;
    private CivilizationData? _civilization;

    public void Init(CivilizationManager civilizations, SignalBus signalBus) => (_civilizations, _signalBus) = (civilizations, signalBus);

    public void Open(CivilizationDetailsWindowSignal signal) => _civilization = _civilizations.GetDataFromSave(signal.UID);

    protected override void Enabled()
    {
        _signalBus.Subscribe<RequiredCivilizationTaskSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, WhileEnabled);
        Refresh();
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id == CompletedActionTypeEnum.CivilizationBasicTask) Refresh();
    }

    private void Refresh()
    {
        if (_civilization is not { } civilization || _civilizations.GetLevel(civilization) is not { } level) return;
        _title.Text = StringUtils.ToReadableFormatWithSpaces($"{civilization.CivilizationType}") + " Evolution";
        _kardashev.Reached = (int)civilization.KardashevScale;
        _rows.Show<RequiredCivilizationTaskPrefabController, (CivilizationBasicTaskSO Task, int Index)>(
            [.. level.CivilizationBasicTasksSO.Select(static (task, index) => (task, index))], (row, asked) => row.Show(civilization, asked.Task, asked.Index));
    }
}
