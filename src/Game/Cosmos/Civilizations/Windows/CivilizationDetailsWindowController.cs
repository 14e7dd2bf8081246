namespace Quenvell.UI;

/// <summary>How far a civilization has come, and what it asks for.</summary>
public sealed class CivilizationDetailsWindowController : SceneComponent, IOpenedBy<CivilizationDetailsWindowSignal>
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly Milestones _kardashev = null!;
    [Content] private readonly ScrollView _tasks = null!;
    [Content] private readonly ItemList _rows = null!;

    private CivilizationManager _civilizations = null!;
    private ResourcesMediator _resources = null!;
    private SignalBus _signalBus = null!;
    private CivilizationData? _civilization;
    private int[] _order = [];

    public void Init(CivilizationManager civilizations, ResourcesMediator resources, SignalBus signalBus) =>
        (_civilizations, _resources, _signalBus) = (civilizations, resources, signalBus);

    /// <summary>What the player can deliver comes first, what they have had last. It stays so while he looks.</summary>
    public void Open(CivilizationDetailsWindowSignal signal)
    {
        _civilization = _civilizations.GetDataFromSave(signal.UID);
        if (_civilization is not { } civilization || _civilizations.GetLevel(civilization) is not { } level) return;
        _order =
            [.. Enumerable.Range(0, level.CivilizationBasicTasksSO.Count).OrderBy(index =>
                CivilizationManager.IsDelivered(civilization, index) ? 2 : CanDeliver(level.CivilizationBasicTasksSO[index]) ? 0 : 1)];
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<RequiredCivilizationTaskSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, WhileEnabled);
        Refresh();
        if (_rows.Rows.FirstOrDefault() is Widget first) _tasks.ScrollTo(first, glides: false);
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id == CompletedActionTypeEnum.CivilizationBasicTask) Refresh();
    }

    private bool CanDeliver(CivilizationBasicTaskSO task) => _resources.ReturnResourceValue(task.DeliveryResourceType) >= task.Value;

    private void Refresh()
    {
        if (_civilization is not { } civilization || _civilizations.GetLevel(civilization) is not { } level) return;
        _title.Text = StringUtils.ToReadableFormatWithSpaces($"{civilization.CivilizationType}") + " Evolution";
        _kardashev.Reached = (int)civilization.KardashevScale;
        _rows.Show<RequiredCivilizationTaskPrefabController, (CivilizationBasicTaskSO Task, int Index)>(
            [.. _order.Select(index => (level.CivilizationBasicTasksSO[index], index))], (row, asked) => row.Show(civilization, asked.Task, asked.Index));
    }
}
