namespace Quenvell.MemoryGame.UI;

/// <summary>Shows the treasure, which is already paid. The run continues when the window closes.</summary>
public sealed class TreasureGameSummaryController : SceneComponent, IOpenedBy<MemoryGameTreasureGameSummaryWindowSignal>
{
    /// <summary>Seconds until the window is fully open.</summary>
    private const double SecondsToCelebration = 0.3;

    [Content] private readonly ItemList _rewardsContainer = null!;
    [Content] private readonly Button _claimButton = null!;

    [Service] private readonly Waits _waits = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    public void Open(MemoryGameTreasureGameSummaryWindowSignal signal) =>
        _rewardsContainer.Show<Widget, KeyValuePair<ResourceTypeEnum, int>>([.. signal.Rewards], static (prize, reward) =>
        {
            prize.GetInChildren<ResourceIcon>()!.Resource = reward.Key;
            prize.Find<Label>("Amount").Text = $"+{NumberUtils.ToShortScale(reward.Value)}";
            prize.Find<Label>("Name").Text = ResourceTexts.TitleOf(reward.Key, reward.Value);
        });

    protected override void Created() =>
        _claimButton.Clicked += () => _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.MemoryGameTreasureSummaryWindow));

    protected override void Enabled() => _waits.Start(Celebrate);

    protected override void Disabled() => _signalBus.Fire(new MemoryGameChangeStateSignal { MemoryGameState = MemoryGameStateEnum.CreateSequence });

    private async Task Celebrate()
    {
        await _waits.Seconds(SecondsToCelebration, WhileEnabled);
        foreach (var prize in _rewardsContainer.Rows) _signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.Confetti, EmitterRect = prize });
    }
}
