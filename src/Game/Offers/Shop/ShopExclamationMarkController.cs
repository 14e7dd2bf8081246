namespace Quenvell.UI;

/// <summary>Marks its button while something in the shop is free, but only after the first mission, which introduces the shop.</summary>
public sealed class ShopExclamationMarkController : SceneComponent
{
    private const MissionIDTypeEnum FirstMission = MissionIDTypeEnum.Quest001Mission01;

    [Content] private readonly SceneObject _exclamationMark = null!;

    private QuestMediator _quests = null!;
    private ShopWindowFreeStuffController _products = null!;
    private SignalBus _signalBus = null!;

    public void Init(QuestMediator quests, ShopWindowFreeStuffController products, SignalBus signalBus) =>
        (_quests, _products, _signalBus) = (quests, products, signalBus);

    protected override void Created()
    {
        _signalBus.Subscribe<ShopWindowFreeResourcesCounterSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<MissionCompleteSignal>(Show, Object.Lifetime);
        Show();
    }

    private void Show() => _exclamationMark.Active = _quests.IsCompleted(FirstMission) && _products.IsAnyReady;
}
