/*
 * Queues requests to enter or leave a feature scene and carries them out in order. Enter and Leave
 * only differ in the input map, which is null for leaving. Request starts RunRequests when the
 * queue was empty, and that loop then works until nothing is left. EnterNow turns off the game's
 * controls before it loads the scene, and RestoreGame turns them on again after leaving or after a
 * failure.
 */
namespace Quenvell.Main;

/// <summary>
/// Takes the player from the game into the scene of a feature and back. One switch runs at a time; asking twice for the same is asking once.
/// </summary>
public sealed class FeatureScenes(SceneSwitcher scenes, SignalBus signalBus, Waits waits, ILogger<FeatureScenes> logger)
{
    /// <summary>
    /// The request that is being carried out stays at the head until it ends, so an empty queue
    /// means that no switch runs.
    /// </summary>
    private readonly Queue<(SceneTypeEnum Scene, InputMapEnum? InputMap)> _requests = new();
    private (SceneTypeEnum Scene, InputMapEnum? InputMap)? _latest;

    public void Enter(SceneTypeEnum scene, InputMapEnum inputMap) => Request(scene, inputMap);

    public void Leave(SceneTypeEnum scene) => Request(scene, null);

    private void Request(SceneTypeEnum scene, InputMapEnum? inputMap)
    {
        // Only the newest request is compared, so Enter, Leave, Enter for one scene queues all
        // three, while Enter, Enter queues one.
        if (_latest == (scene, inputMap)) return;
        _latest = (scene, inputMap);
        _requests.Enqueue((scene, inputMap));
        // A count of 1 means that the queue was empty before, so no loop is running. During a
        // switch the count reaches at least 2, and the running loop picks the request up.
        if (_requests.Count == 1) waits.Start(RunRequests);
    }

    private async Task RunRequests()
    {
        while (_requests.TryPeek(out var request))
        {
            try
            {
                if (request.InputMap is { } inputMap) await EnterNow(request.Scene, inputMap);
                else await LeaveNow(request.Scene);
            }
            catch (Exception exception) when (exception is not OperationCanceledException)
            {
                logger.LogError(exception, "The switch to or from {Scene} failed; the game goes on.", request.Scene);
                // EnterNow may already have disabled the controls when loading fails, so they are
                // given back here.
                RestoreGame();
            }

            _requests.Dequeue();
            // Forgetting the newest request once all is done lets the same one be made again
            // later.
            if (_requests.Count == 0) _latest = null;
        }
    }

    private async Task EnterNow(SceneTypeEnum scene, InputMapEnum inputMap)
    {
        signalBus.Fire(new InGameUIInteractableSignal { IsEnabled = false });
        signalBus.Fire(new ChangeInputMapSignal { InputMap = inputMap });
        signalBus.Fire(new IgnoreDamageSignal { IgnoreDamage = true });
        signalBus.Fire(new BillboardDiegeticsContainerActivateSignal { State = false });
        signalBus.Fire(new JoystickHideSignal());
        await scenes.Cover(1, async () =>
        {
            await scenes.Load(scene);
            scenes.Progress();
        });
    }

    private async Task LeaveNow(SceneTypeEnum scene)
    {
        await scenes.Cover(1, () =>
        {
            scenes.Unload(scene);
            scenes.Progress();
            return Task.CompletedTask;
        });
        RestoreGame();
    }

    /// <summary>
    /// Reverses the five signals of EnterNow and also sets the input state to None.
    /// </summary>
    private void RestoreGame()
    {
        signalBus.Fire(new ChangeInputStateSignal { State = InputStateEnum.None });
        signalBus.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        signalBus.Fire(new InGameUIInteractableSignal { IsEnabled = true });
        signalBus.Fire(new IgnoreDamageSignal { IgnoreDamage = false });
        signalBus.Fire(new BillboardDiegeticsContainerActivateSignal { State = true });
        signalBus.Fire(new JoystickShowSignal());
    }
}
