/*
 * Drives the loading screen through two signals: one sets how many steps to expect, the other
 * either moves the bar by one step or fades the screen out. Init has to run before Created, which
 * subscribes on the signal bus. The subscriptions last until Destroyed, whereas the bar, version
 * and tip are set anew whenever the component is enabled.
 */
namespace Quenvell.Main;

/// <summary>Shows how far a switch between scenes has come, and something worth knowing meanwhile.</summary>
public sealed class LoadingScreenController : SceneComponent
{
    private const float FadeOutSeconds = 0.5f;

    [Content] private readonly Widget _screen = null!;
    [Content] private readonly Label _tipText = null!;
    [Content] private readonly Label _buildVersion = null!;
    [Content] private readonly Gauge _slider = null!;

    private SignalBus _signalBus = null!;
    private Tweens _tweens = null!;
    private LoadingScreenTips _tips = null!;
    private SeededRandom _random = null!;
    private int _scenesToLoad = 1;

    public void Init(SignalBus signalBus, Tweens tweens, LoadingScreenTips tips, SeededRandom random) =>
        (_signalBus, _tweens, _tips, _random) = (signalBus, tweens, tips, random);

    protected override void Created()
    {
        _signalBus.Subscribe<LoadingScreenSetupSignal>(OnSetup);
        _signalBus.Subscribe<LoadingScreenProgressSignal>(OnProgress);
    }

    protected override void Enabled()
    {
        // OnProgress only adds to the bar, so it has to start from zero each time.
        _slider.Value = 0;
        _buildVersion.Text = "ver " + ApplicationUtils.Version;
        _tipText.Text = _random.Pick(_tips.Tips).Tip;
    }

    protected override void Destroyed()
    {
        _signalBus.TryUnsubscribe<LoadingScreenSetupSignal>(OnSetup);
        _signalBus.TryUnsubscribe<LoadingScreenProgressSignal>(OnProgress);
    }

    /// <summary>
    /// A count of zero or less becomes 1, so that OnProgress never divides by zero.
    /// </summary>
    private void OnSetup(LoadingScreenSetupSignal signal) => _scenesToLoad = Math.Max(1, signal.Count);

    private void OnProgress(LoadingScreenProgressSignal signal)
    {
        // A fade-out signal leaves the bar as it is. Otherwise a count of 4 moves it by 0.25 per
        // signal.
        if (signal.FadeOut) _tweens.Value(1, 0, FadeOutSeconds, alpha => _screen.Alpha = alpha, Object.Lifetime).Play();
        else _slider.Value += 1f / _scenesToLoad;
    }
}
