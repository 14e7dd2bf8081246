namespace Quenvell.MemoryGame.UI;

/// <summary>Shows the results of a run and offers the next one.</summary>
public sealed class MemoryGameSummaryWindowController : MemoryGameEntrance, IOpenedBy<MemoryGameOpenSummaryWindowSignal>
{
    private const int FewLevels = 2;

    /// <summary>The note mentions a missed record if the player lacks less than the record divided by this number.</summary>
    private const int NearMiss = 3;

    /// <summary>Seconds until the window is fully open.</summary>
    private const double SecondsToCelebration = 0.4;

    /// <summary>Seconds until the button can be pressed. An earlier press was probably meant for the offer of a revive, which was in the same place.</summary>
    private const double SecondsToNotice = 0.8;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Widget _picture = null!;
    [Content] private readonly Label _levelText = null!;
    [Content] private readonly Label _pointsText = null!;
    [Content] private readonly Label _bestScoreText = null!;
    [Content] private readonly Label _gamesLeftText = null!;
    [Content] private readonly Button _playAgainButton = null!;
    [Content] private readonly StreakPrizes _prizes = null!;
    [Content] private readonly ItemList _rewardsContainer = null!;
    [Content] private readonly Label _nextText = null!;

    [Service] private readonly StreakRewards _streaks = null!;
    [Service] private readonly Waits _waits = null!;

    private bool _isRecord;
    private bool _isNoticed;

    protected override TutorialTypeEnum RefillLesson => TutorialTypeEnum.MemoryGameSummaryWindowRefillEntriesTutorial;

    public void Open(MemoryGameOpenSummaryWindowSignal signal)
    {
        var points = (int)signal.Points;
        var best = MemoryGame.ScoreToBeat;
        if (points > best && points >= MemoryGame.BestScore) MemoryGame.SetBestScore(points);
        _isRecord = points > best && best > 0;
        _title.Text = _isRecord ? "New record!"
            : signal.Level > FewLevels ? "Well remembered"
            : signal.Level > 0 ? "A good start"
            : signal.LossReasonEnum.Tell(); // On the first level no offer of a revive has told the reason.
        _note.Text = _isRecord ? $"{points - best} more than ever before"
            : signal.Rewards.Count == 0 ? Advise(signal.LossReasonEnum, isBeginner: best == 0)
            : points <= best && best - points < best / NearMiss ? $"Only {best + 1 - points} more would have been a new record"
            : "What your levels have paid";
        _levelText.Text = $"Level: {signal.Level:00}";
        _pointsText.Text = $"Points: {points:00}";
        _bestScoreText.Text = $"BEST: {MemoryGame.BestScore:00}";
        _prizes.Show(signal.Level);
        _nextText.Text = signal.Rewards.Count == 0 ? "The first level already pays" : $"Next: {_streaks.TellNext(signal.Level)}";
        _rewardsContainer.Show<IconTextBox, KeyValuePair<ResourceTypeEnum, int>>(
            [.. signal.Rewards], static (box, reward) => box.Show(reward.Key, NumberUtils.ToShortScale(reward.Value)));
    }

    protected override void Created() => _playAgainButton.Clicked += Play;

    protected override void Enabled()
    {
        _isNoticed = false;
        base.Enabled();
        // Starts only when the window is open, since a lesson that the window interrupts would continue in the next run.
        SignalBus.Fire(new TutorialSignal(TutorialTypeEnum.MemoryGameSummaryTutorial));
        _waits.Start(Notice);
        if (_isRecord) _waits.Start(Celebrate);
    }

    protected override void Refresh()
    {
        base.Refresh();
        _gamesLeftText.Text = $"{MemoryGame.Tickets}";
        _playAgainButton.Interactable = _isNoticed && MemoryGame.Tickets > 0;
    }

    private static string Advise(MemoryGameLossReasonEnum loss, bool isBeginner) =>
        loss != MemoryGameLossReasonEnum.Timeout ? "Look at the whole way before you click tile 1"
        : isBeginner ? "The clock starts with tile 1: click the rest quickly"
        : "Click tile 1 early to have more time";

    private async Task Notice()
    {
        await _waits.Seconds(SecondsToNotice, WhileEnabled);
        _isNoticed = true;
        Refresh();
    }

    private async Task Celebrate()
    {
        await _waits.Seconds(SecondsToCelebration, WhileEnabled);
        SignalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.Confetti, EmitterRect = _picture });
    }
}
