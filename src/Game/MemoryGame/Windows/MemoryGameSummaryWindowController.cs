/*
 * Open fills the labels and rewards from the signal and raises the best score if it was beaten.
 * The base class handles tickets and the start of the next run: it calls Refresh when the window
 * is enabled and at each ticket signal, which keeps the count and the button up to date.
 */
namespace Quenvell.MemoryGame.UI;

/// <summary>Shows the results of a run and offers the next one.</summary>
public sealed class MemoryGameSummaryWindowController : MemoryGameEntrance, IOpenedBy<MemoryGameOpenSummaryWindowSignal>
{
    [Content] private readonly Label _levelText = null!;
    [Content] private readonly Label _pointsText = null!;
    [Content] private readonly Label _bestScoreText = null!;
    [Content] private readonly Label _gamesLeftText = null!;
    [Content] private readonly Button _playAgainButton = null!;
    [Content] private readonly ItemList _rewardsContainer = null!;

    protected override TutorialTypeEnum RefillLesson => TutorialTypeEnum.MemoryGameSummaryWindowRefillEntriesTutorial;

    public void Open(MemoryGameOpenSummaryWindowSignal signal)
    {
        var points = (int)signal.Points;
        // Must come before the label for the best score is written, so that a new record shows
        // there at once.
        if (signal.Points > MemoryGame.BestScore) MemoryGame.SetBestScore(points);
        _levelText.Text = $"Level: {signal.Level:00}";
        _pointsText.Text = $"Points: {points:00}";
        _bestScoreText.Text = $"BEST: {MemoryGame.BestScore:00}";
        _rewardsContainer.Show<IconTextBox, KeyValuePair<ResourceTypeEnum, int>>(
            [.. signal.Rewards], static (box, reward) => box.Show(reward.Key, $"{reward.Value}"));
    }

    /// <summary>
    /// Play takes the ticket itself and does nothing if it gets none, so the button's state is not
    /// the only check.
    /// </summary>
    protected override void Created() => _playAgainButton.Clicked += Play;

    protected override void Refresh()
    {
        base.Refresh();
        _gamesLeftText.Text = $"{MemoryGame.Tickets}";
        _playAgainButton.Interactable = MemoryGame.Tickets > 0;
    }
}
