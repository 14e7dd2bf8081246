namespace Quenvell.Main;

/// <summary>The title screen. It disappears once the game world is visible.</summary>
public sealed class MainSceneController : SceneComponent
{
    /// <summary>Tag that finds the title while it is shown.</summary>
    public const string Tag = "Title";

    private const float FadeInSeconds = 0.9f;
    private const float FadeOutSeconds = 0.5f;
    private const float Rise = 26;

    [Content] private readonly Widget _curtain = null!;
    [Content] private readonly Widget _title = null!;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly Scenes _scenes = null!;

    private TitleScenery _scenery = null!;

    /// <summary>Fades to black and removes the title, for a scene that starts from black.</summary>
    public async Task GoDark()
    {
        _tweens.Value(0, 1, FadeOutSeconds, alpha => _curtain.Alpha = alpha, Object.Lifetime);
        await _waits.Seconds(FadeOutSeconds, Object.Lifetime);
        Object.Destroy();
    }

    protected override void Created()
    {
        _scenery = Object.GetInChildren<TitleScenery>()!;
        _signalBus.Subscribe<LoadingScreenProgressSignal>(OnProgress, Object.Lifetime);
        _scenes.Loaded += OnSceneLoaded;
    }

    protected override void Started()
    {
        _tweens.Value(1, 0, FadeInSeconds, alpha => _curtain.Alpha = alpha, Object.Lifetime).Eased(Ease.QuadIn);
        _tweens.Value(0, 1, FadeInSeconds, Show, Object.Lifetime).Eased(Ease.CubicOut).After(0.5);
        _signalBus.Fire<MainSceneLoadedSignal>();
    }

    protected override void Destroyed() => _scenes.Loaded -= OnSceneLoaded;

    /// <summary>The view of the epochs replaces the title at once.</summary>
    private void OnSceneLoaded(string name)
    {
        if (name == nameof(SceneTypeEnum.GameProgress)) Object.Destroy();
    }

    private void OnProgress(LoadingScreenProgressSignal signal)
    {
        if (signal.FadeOut) _waits.Start(Leave);
    }

    private async Task Leave()
    {
        _tweens.Value(1, 0, FadeOutSeconds, Show, Object.Lifetime);
        await _waits.Seconds(FadeOutSeconds, Object.Lifetime);
        await _waits.Until(() => _scenery.IsOver, Object.Lifetime);
        Object.Destroy();
    }

    private void Show(float share)
    {
        _title.Alpha = share;
        _title.Position = new Vector3(0, Rise * (1 - share), 0);
    }
}
