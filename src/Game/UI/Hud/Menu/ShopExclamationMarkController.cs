/*
 * Sets the mark once from the current state in Created, then lets two signals change it. Init must
 * run before Created, which already uses the quests, the products and the signal bus.
 */
namespace Quenvell.UI;

/// <summary>Marks its button while something in the shop is free. The first mission shows the player that there is a shop, and none before.</summary>
public sealed class ShopExclamationMarkController : SceneComponent
{
    private const MissionIDTypeEnum FirstMission = MissionIDTypeEnum.Quest001Mission01;

    [Content] private readonly SceneObject _exclamationMark = null!;

    private QuestMediator _quests = null!;
    private ShopWindowFreeStuffController _products = null!;
    private SignalBus _signalBus = null!;

    private bool IsShopKnown => _quests.IsCompleted(FirstMission);

    public void Init(QuestMediator quests, ShopWindowFreeStuffController products, SignalBus signalBus) =>
        (_quests, _products, _signalBus) = (quests, products, signalBus);

    protected override void Created()
    {
        // Read directly, because the handlers below only run for signals that are fired after
        // this.
        _exclamationMark.Active = IsShopKnown && _products.IsAnyReady;
        _signalBus.Subscribe<ShopWindowFreeResourcesCounterSignal>(OnFreeProducts, Object.Lifetime);
        _signalBus.Subscribe<MissionCompleteSignal>(OnMissionComplete, Object.Lifetime);
    }

    private void OnFreeProducts(ShopWindowFreeResourcesCounterSignal signal)
    {
        // Until the first mission is completed, the signal is dropped and not remembered, so the
        // mark stays as it was.
        if (IsShopKnown) _exclamationMark.Active = signal.Show;
    }

    private void OnMissionComplete(MissionCompleteSignal signal)
    {
        if (signal.MissionIdType == FirstMission) _exclamationMark.Active = true;
    }
}
