namespace Quenvell.MemoryGame.UI;

/// <summary>Shows the treasure, which is paid already. The run goes on when the player has seen it.</summary>
public sealed class TreasureGameSummaryController : SceneComponent, IOpenedBy<MemoryGameTreasureGameSummaryWindowSignal>
{
    [Content] private readonly ItemList _rewardsContainer = null!;
    [Content] private readonly Button _claimButton = null!;

    private SignalBus _signalBus = null!;

    public void Init(SignalBus signalBus) => _signalBus = signalBus;

    public void Open(MemoryGameTreasureGameSummaryWindowSignal signal) =>
        _rewardsContainer.Show<IconTextBox, KeyValuePair<ResourceTypeEnum, int>>(
            [.. signal.Rewards], static (box, reward) => box.Show(reward.Key, NumberUtils.ToShortScale(reward.Value)));

    protected override void Created() =>
        _claimButton.Clicked += () => _signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.MemoryGameTreasureSummaryWindow });

    protected override void Disabled() => _signalBus.Fire(new MemoryGameChangeStateSignal { MemoryGameState = MemoryGameStateEnum.CreateSequence });
}
