namespace Quenvell.MemoryGame.UI;

/// <summary>Shows the level, the points and the bonuses of a run, and what each level pays.</summary>
public sealed class MemoryGameUIContainerController : SceneComponent
{
    private const float RewardScale = 1.4f;
    private const float PrizeScale = 2.6f;

    private static readonly Vector3 AboveCell = new(0, 4, 0);

    /// <summary>With fewer points than this left to the record, the text counts them down.</summary>
    private const int InReach = 15;

    [Content] private readonly Widget _container = null!;
    [Content] private readonly Widget _rewards = null!;
    [Content] private readonly Widget _prize = null!;
    [Content] private readonly Label _levelText = null!;
    [Content] private readonly Label _pointsText = null!;
    [Content] private readonly Label _recordText = null!;
    [Content] private readonly Widget _bonus = null!;

    [Service] private readonly FloatingTexts _texts = null!;
    [Service] private readonly AssetsManager _assets = null!;
    [Service] private readonly MemoryGameManager _memoryGame = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private bool _isRecord;

    protected override void Created()
    {
        _container.Active = false;
        _signalBus.Subscribe<MemoryGameUIContainerToggleSignal>(signal => _container.Active = signal.State, Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIUpdateLevelSignal>(signal => _levelText.Text = $"Level: {signal.Level:00}", Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIUpdatePointsSignal>(OnPoints, Object.Lifetime);
        _signalBus.Subscribe<MemoryGameSpawnPointSignal>(OnText, Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIShowRewardsSignal>(OnShowRewards, Object.Lifetime);
    }

    private void OnText(MemoryGameSpawnPointSignal signal)
    {
        if (signal.Cell is { } cell) _texts.ShowLarge(signal.Text, cell + AboveCell);
        else _texts.Show(signal.Text, _bonus);
    }

    private void OnPoints(MemoryGameUIUpdatePointsSignal signal)
    {
        var points = (int)signal.Points;
        var best = _memoryGame.ScoreToBeat;
        var wasRecord = _isRecord;
        _isRecord = best > 0 && points > best;
        _pointsText.Text = $"Points: {points:00}";
        var isInReach = points > 0 && best - points < InReach;
        _recordText.Text = _isRecord ? "New record!"
            : best == 0 ? ""
            : isInReach ? $"{best + 1 - points} to a new record"
            : $"Your record: {best}";
        _recordText.Colour = _isRecord || isInReach ? Palette.Gold : Palette.Muted;
        if (!_isRecord || wasRecord) return;
        _signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.Confetti, EmitterRect = _pointsText });
    }

    /// <summary>
    /// Rewards appear beside the pilot, where no cell of the next way lies. Prizes have their own place, since they appear while the pilot still jumps.
    /// </summary>
    private void OnShowRewards(MemoryGameUIShowRewardsSignal signal)
    {
        var (name, scale, place) = signal.IsPrize ? ("Prize ", PrizeScale, _prize) : ("", RewardScale, _rewards);
        _texts.ShowRow(
            [.. signal.Rewards.Select(reward => ($"{name}+{NumberUtils.ToShortScale(reward.Value)}", _assets.GetIcon(reward.Key)))],
            place.ScreenBox.Centre, scale);
    }
}
