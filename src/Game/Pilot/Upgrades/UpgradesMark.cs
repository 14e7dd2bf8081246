namespace Quenvell.UI;

/// <summary>
/// Marks the button of a window while that sells an upgrade that the player can pay. Who shall upgrade his first field would take it for the way there, and
/// who saves up for his first building would give away half of it.
/// </summary>
public sealed class UpgradesMark : SceneComponent
{
    [Content] private readonly SceneObject _mark = null!;

    private WindowsModel _windows = null!;
    private QuestMediator _quests = null!;
    private SignalBus _signalBus = null!;

    public void Init(WindowsModel windows, QuestMediator quests, SignalBus signalBus) => (_windows, _quests, _signalBus) = (windows, quests, signalBus);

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
            && window?.Object.GetAllInChildren<UpgradeRow>().Exists(static row => row.CanBuy) is true;
    }
}
