/*
 * Enabling the window refreshes the texts through the base class and then fires the scene signal
 * with State set. Updated keeps the play button off until there is a ticket and the floor's scene
 * is loaded. Play in the base class takes the ticket, closes the window and requests the start.
 */
namespace Quenvell.MemoryGame.UI;

/// <summary>Lets the player start a run. The scene of the floor is loaded meanwhile.</summary>
public sealed class MemoryGameWindowController : MemoryGameEntrance
{
    [Content] private readonly Label _entriesText = null!;
    [Content] private readonly Label _scoreText = null!;
    [Content] private readonly Button _playButton = null!;
    [Content] private readonly Button _scoreboardButton = null!;

    [Service] private readonly LeaderboardMediator _leaderboards = null!;
    [Service] private readonly Scenes _scenes = null!;

    protected override TutorialTypeEnum RefillLesson => TutorialTypeEnum.MemoryGameWindowRefillEntriesTutorial;

    /// <summary>The player's place in the leaderboard, or 0 without one.</summary>
    private int Rank => _leaderboards.GetLeaderboard().FirstOrDefault(static record => record.PlayerId == MemoryGameRanking.Player).Position;

    protected override void Created()
    {
        _playButton.Clicked += Play;
        _scoreboardButton.Clicked += () => SignalBus.Fire(new ShowLeaderboardsUISignal { LeaderboardType = LeaderboardTypeEnum.MemoryGameLeaderboard });
    }

    protected override void Enabled()
    {
        base.Enabled();
        // The counterpart is in the base class, which fires this signal without setting State when
        // the window closes and no run was started.
        SignalBus.Fire(new MemoryGameSceneSignal { State = true });
    }

    /// <summary>
    /// Checked at each update, because the scene can finish loading while the number of tickets
    /// stays the same.
    /// </summary>
    protected override void Updated() => _playButton.Interactable = MemoryGame.Tickets > 0 && _scenes.IsLoaded(nameof(SceneTypeEnum.MemoryGame));

    protected override void Refresh()
    {
        base.Refresh();
        _entriesText.Text = $"{MemoryGame.Tickets}";
        // A rank of 7 shows as 7, and a rank of 0 as N/A.
        _scoreText.Text = Rank is > 0 and var rank ? $"{rank}" : "N/A";
        // Sets the button at once instead of leaving it stale until the next update.
        Updated();
    }
}
