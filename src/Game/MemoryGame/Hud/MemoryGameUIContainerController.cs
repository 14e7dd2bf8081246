namespace Quenvell.MemoryGame.UI;

/// <summary>Shows the level and the points of a run, with each bonus where it comes from, and what each level pays.</summary>
public sealed class MemoryGameUIContainerController : SceneComponent
{
    private const float RewardScale = 1.4f;

    [Content] private readonly Widget _container = null!;
    [Content] private readonly Widget _rewards = null!;
    [Content] private readonly Label _levelText = null!;
    [Content] private readonly Label _pointsText = null!;

    private FloatingTexts _texts = null!;
    private AssetsManager _assets = null!;
    private SignalBus _signalBus = null!;

    public void Init(FloatingTexts texts, AssetsManager assets, SignalBus signalBus) => (_texts, _assets, _signalBus) = (texts, assets, signalBus);

    protected override void Created()
    {
        _container.Active = false;
        _signalBus.Subscribe<MemoryGameUIContainerToggleSignal>(signal => _container.Active = signal.State, Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIUpdateLevelSignal>(signal => _levelText.Text = $"Level: {signal.Level:00}", Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIUpdatePointsSignal>(signal => _pointsText.Text = $"Points: {(int)signal.Points:00}", Object.Lifetime);
        _signalBus.Subscribe<MemoryGameSpawnPointSignal>(signal => _texts.Show(signal.Text, _pointsText), Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIShowRewardsSignal>(OnShowRewards, Object.Lifetime);
    }

    /// <summary>Beside the pilot, where no tile of the next way lies.</summary>
    private void OnShowRewards(MemoryGameUIShowRewardsSignal signal) => _texts.ShowRow(
        [.. signal.Rewards.Select(reward => ($"+{NumberUtils.ToShortScale(reward.Value)}", _assets.GetIcon(reward.Key)))],
        _rewards.ScreenBox.Centre, RewardScale);
}
