/*
 * Hands the intro steps found among the pictures to the manager on start, and runs Show only if
 * the manager's Open returns true.
 */
namespace Quenvell.Intro;

/// <summary>Starts the intro for players who haven't seen it, after the title has faded out.</summary>
public sealed class IntroController : SceneComponent
{
    [Content] private readonly SceneObject _pictures = null!;

    [Service] private readonly IntroManager _manager = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Scenes _scenes = null!;
    [Service] private readonly Waits _waits = null!;

    protected override void Started()
    {
        if (_manager.Open([.. _pictures.GetAllInChildren<IntroStep>()])) _waits.Start(Show);
    }

    private async Task Show()
    {
        // Taken before the first wait, so that the hold spans the fade, and released once the
        // manager has begun.
        var way = _holds.Take(this, PlayerHoldEnum.Pointer, Object.Lifetime);
        _signalBus.Fire<AudioBackgroundIntroSignal>();
        if (_scenes.FindTag(MainSceneController.Tag)?.GetInChildren<MainSceneController>() is { } title) await title.GoDark();
        // Comes after the fade, so the pictures don't appear over the title.
        _pictures.Active = true;
        _manager.Begin();
        way.End();
    }
}
