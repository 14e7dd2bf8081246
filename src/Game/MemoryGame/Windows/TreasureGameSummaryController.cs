/*
 * Open lists one box for each reward in the signal. The claim button only closes the window, and
 * Disabled then asks for the state that creates the next sequence.
 */
namespace Quenvell.MemoryGame.UI;

/// <summary>Shows the treasure, which is already paid. The run continues when the window closes.</summary>
public sealed class TreasureGameSummaryController : SceneComponent, IOpenedBy<MemoryGameTreasureGameSummaryWindowSignal>
{
    [Content] private readonly ItemList _rewardsContainer = null!;
    [Content] private readonly Button _claimButton = null!;

    [Service] private readonly SignalBus _signalBus = null!;

    public void Open(MemoryGameTreasureGameSummaryWindowSignal signal) =>
        _rewardsContainer.Show<IconTextBox, KeyValuePair<ResourceTypeEnum, int>>(
            [.. signal.Rewards], static (box, reward) => box.Show(reward.Key, $"{reward.Value}"));

    protected override void Created() =>
        _claimButton.Clicked += () => _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.MemoryGameTreasureSummaryWindow));

    /// <summary>
    /// Sent from here and not from the button, so the run goes on however the window is closed.
    /// </summary>
    protected override void Disabled() => _signalBus.Fire(new MemoryGameChangeStateSignal { MemoryGameState = MemoryGameStateEnum.CreateSequence });
}
