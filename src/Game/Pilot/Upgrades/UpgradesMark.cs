namespace Quenvell.UI;

/// <summary>
/// Marks the button of a window that sells an affordable upgrade. There is no mark before the first building, for upgrades that would use up savings for the
/// next step, and for those that the player has already seen.
/// </summary>
public sealed class UpgradesMark : SceneComponent
{
    [Content] private readonly SceneObject _mark = null!;

    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly QuestMediator _quests = null!;
    [Service] private readonly SpareResources _spare = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private readonly HashSet<UpgradeRow> _left = [];
    private GenericInGameUIButton _button = null!;
    private bool _isOpen;

    /// <summary>Runs when the windows exist.</summary>
    protected override void Started()
    {
        _button = Object.Get<GenericInGameUIButton>()!;
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<UpgradeElementItemSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<MissionCompleteSignal>(Show, Object.Lifetime);
        Show();
    }

    protected override void Updated()
    {
        if (_isOpen == _button.IsWindowOpen) return;
        _isOpen = _button.IsWindowOpen;
        Show();
    }

    private void Show()
    {
        var payable = _windows.GetWindow(_button.WindowType)?.Object.GetAllInChildren<UpgradeRow>().FindAll(static row => row.CanBuy) ?? [];
        _left.IntersectWith(payable);
        if (_isOpen) _left.UnionWith(payable);
        _mark.Active = _quests.IsCompleted(MissionIDTypeEnum.Quest001Mission03)
            && payable.Exists(row => !_left.Contains(row) && !_spare.IsExceededBy(ResourceTypeEnum.Quark, row.QuarkCost));
    }
}
