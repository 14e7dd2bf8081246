namespace Quenvell.Main;

/// <summary>The first picture of the program. It makes room as soon as another scene has one.</summary>
public sealed class MainSceneController : SceneComponent
{
    private static readonly string[] Successors = [nameof(SceneTypeEnum.Intro), nameof(SceneTypeEnum.Game)];

    private Scenes _scenes = null!;
    private SignalBus _signalBus = null!;

    public void Init(Scenes scenes, SignalBus signalBus) => (_scenes, _signalBus) = (scenes, signalBus);

    protected override void Created() => _scenes.Loaded += OnSceneLoaded;

    protected override void Started() => _signalBus.Fire(new MainSceneLoadedSignal());

    protected override void Destroyed() => _scenes.Loaded -= OnSceneLoaded;

    private void OnSceneLoaded(string name)
    {
        if (Successors.Contains(name)) Object.Destroy();
    }
}
