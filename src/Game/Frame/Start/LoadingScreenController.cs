namespace Quenvell.Main;

/// <summary>The loading screen. It shows the progress and a tip.</summary>
public sealed class LoadingScreenController : SceneComponent
{
    /// <summary>Seconds until the loading screen covers everything.</summary>
    public const float FadeInSeconds = 0.4f;

    private const float FadeOutSeconds = 0.5f;
    private const float PageSeconds = 0.14f;
    private const float SecondsToCool = 2.2f;

    [Content] private readonly Widget _screen = null!;
    [Content] private readonly Widget _backdrop = null!;
    [Content] private readonly Widget _passage = null!;
    [Content] private readonly Widget _light = null!;
    [Content] private readonly Widget _heat = null!;
    [Content] private readonly Widget _progress = null!;
    [Content] private readonly Label _tipText = null!;
    [Content] private readonly Label _buildVersion = null!;
    [Content] private readonly Gauge _slider = null!;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly Scenes _scenes = null!;
    [Service] private readonly LoadingScreenTips _tips = null!;
    [Service] private readonly SeededRandom _random = null!;

    private int _scenesToLoad = 1;
    private bool _isPage;

    protected override void Created()
    {
        _signalBus.Subscribe<LoadingScreenSetupSignal>(OnSetup, Object.Lifetime);
        _signalBus.Subscribe<LoadingScreenProgressSignal>(OnProgress, Object.Lifetime);
    }

    protected override void Enabled()
    {
        _slider.Value = 0;
        _buildVersion.Text = "ver " + ApplicationUtils.Version;
        _tipText.Text = _random.Pick(_tips.Tips).Tip;

        // The title already shows the world that the player is about to enter, so it stays visible.
        var isTitleShown = _scenes.FindTag(MainSceneController.Tag) is not null;

        // Without a title, the player falls into the first epoch and its light, which the loading screen then shows.
        _light.Active = !isTitleShown && !_scenes.IsLoaded(nameof(SceneTypeEnum.Game));
        _tweens.Value(1, 0, SecondsToCool, heat => _heat.Alpha = heat, Object.Lifetime);
        _backdrop.Active = !isTitleShown && !_light.Active;
        Fade(0, 1, FadeInSeconds);
    }

    private void OnSetup(LoadingScreenSetupSignal signal)
    {
        _scenesToLoad = Math.Max(1, signal.Count);
        _isPage = signal.IsPage;
        if (!_isPage) return;
        _passage.Active = _progress.Active = false;
        Fade(0, 1, PageSeconds);
    }

    private void OnProgress(LoadingScreenProgressSignal signal)
    {
        if (signal.FadeOut) Fade(1, 0, _isPage ? PageSeconds : FadeOutSeconds);
        else _slider.Value += 1f / _scenesToLoad;
    }

    private void Fade(float from, float to, float seconds)
    {
        _tweens.Stop(this);
        _tweens.Value(from, to, seconds, Show, Object.Lifetime).On(this);
    }

    private void Show(float share) => _screen.Alpha = _screen.Canvas!.Cover = share;
}
