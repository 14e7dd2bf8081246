namespace Quenvell.UI;

/// <summary>Marks its button while something in the shop is free, but only after the first mission, which introduces the shop.</summary>
public sealed class ShopExclamationMarkController : SceneComponent
{
    private const MissionIDTypeEnum FirstMission = MissionIDTypeEnum.Quest001Mission01;

    [Content] private readonly SceneObject _exclamationMark = null!;

    [Service] private readonly QuestMediator _quests = null!;
    [Service] private readonly ShopWindowFreeStuffController _products = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _signalBus.Subscribe<ShopWindowFreeResourcesCounterSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<MissionCompleteSignal>(Show, Object.Lifetime);
        Show();
    }

    private void Show() => _exclamationMark.Active = _quests.IsCompleted(FirstMission) && _products.IsAnyReady;
}
