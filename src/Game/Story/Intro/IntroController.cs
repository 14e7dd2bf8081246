namespace Quenvell.Intro;

/// <summary>Starts the intro for players who haven't seen it, after the title has faded out.</summary>
public sealed class IntroController : SceneComponent
{
    [Content] private readonly SceneObject _pictures = null!;

    private IntroManager _manager = null!;
    private PlayerHolds _holds = null!;
    private SignalBus _signalBus = null!;
    private Scenes _scenes = null!;
    private Waits _waits = null!;

    public void Init(IntroManager manager, PlayerHolds holds, SignalBus signalBus, Scenes scenes, Waits waits) =>
        (_manager, _holds, _signalBus, _scenes, _waits) = (manager, holds, signalBus, scenes, waits);

    protected override void Started()
    {
        if (_manager.Open([.. _pictures.GetAllInChildren<IntroStep>()])) _waits.Start(Show);
    }

    private async Task Show()
    {
        var way = _holds.Take(this, PlayerHoldEnum.Pointer, Object.Lifetime);
        _signalBus.Fire<AudioBackgroundIntroSignal>();
        if (_scenes.FindTag(MainSceneController.Tag)?.GetInChildren<MainSceneController>() is { } title) await title.GoDark();
        _pictures.Active = true;
        _manager.Begin();
        way.End();
    }
}
