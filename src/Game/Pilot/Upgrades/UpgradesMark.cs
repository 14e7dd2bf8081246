namespace Quenvell.UI;

/// <summary>
/// Marks the button of a window while that sells an upgrade that the player can pay and that doesn't keep him from his goal: nothing before the first building,
/// which he would save for twice as long, and later nothing that takes what he has together for his next step.
/// </summary>
public sealed class UpgradesMark : SceneComponent
{
    [Content] private readonly SceneObject _mark = null!;

    private WindowsModel _windows = null!;
    private QuestMediator _quests = null!;
    private Savings _savings = null!;
    private ResourcesMediator _wallet = null!;
    private SignalBus _signalBus = null!;

    public void Init(WindowsModel windows, QuestMediator quests, Savings savings, ResourcesMediator wallet, SignalBus signalBus) =>
        (_windows, _quests, _savings, _wallet, _signalBus) = (windows, quests, savings, wallet, signalBus);

    /// <summary>By now the windows are there, too.</summary>
    protected override void Started()
    {
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<UpgradeElementItemSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<MissionCompleteSignal>(Show, Object.Lifetime);
        Show();
    }

    private void Show()
    {
        var window = _windows.GetWindow(Object.Get<GenericInGameUIButton>()!.WindowType);
        _mark.Active = _quests.IsCompleted(MissionIDTypeEnum.Quest001Mission03)
            && window?.Object.GetAllInChildren<UpgradeRow>().Exists(row => row.CanBuy && !BreaksSavings(row.QuarkCost)) is true;
    }

    private bool BreaksSavings(int cost)
    {
        var (owned, saved) = (_wallet.ReturnResourceValue(ResourceTypeEnum.Quark), _savings.Of(ResourceTypeEnum.Quark));
        return owned >= saved && owned - cost < saved;
    }
}
