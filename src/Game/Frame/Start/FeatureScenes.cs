namespace Quenvell.Main;

/// <summary>Switches between the game and the scenes of features. Only one switch runs at a time, and repeated requests are ignored.</summary>
public sealed class FeatureScenes(IEnumerable<IFeatureScene> scenes, Waits waits, Lifetime lifetime, ILogger<FeatureScenes> logger) : IInitializable
{
    private readonly Queue<(IFeatureScene Scene, bool IsShown)> _requests = new();
    private readonly HashSet<IFeatureScene> _shown = [];

    /// <summary>Raised before a scene is entered or left.</summary>
    public event Action? Switching;

    /// <summary>Whether a scene has replaced the game, or a switch is in progress.</summary>
    public bool AreShown => _shown.Count > 0 || AreSwitching;

    public bool AreSwitching => _requests.Count > 0;

    public void Initialize()
    {
        foreach (var scene in scenes) scene.Listen(isShown => Request(scene, isShown));
    }

    private void Request(IFeatureScene scene, bool isShown)
    {
        if (!(isShown ? _shown.Add(scene) : _shown.Remove(scene))) return;
        Switching?.Invoke();
        _requests.Enqueue((scene, isShown));
        if (_requests.Count == 1) waits.Start(RunRequests);
    }

    private async Task RunRequests()
    {
        while (_requests.TryPeek(out var request))
        {
            var (scene, isShown) = request;
            try
            {
                await (isShown ? scene.Enter() : scene.Leave());
            }
            catch (Exception exception) when (exception is not OperationCanceledException)
            {
                logger.LogError(exception, "{Scene} can't be shown or left; the game goes on.", scene.GetType().Name);
                scene.GiveUp();
                _shown.Remove(scene);
            }

            // The scene's objects are only removed at the end of the tick. It must not be entered again before that.
            if (!isShown) await waits.NextTick(lifetime);
            _requests.Dequeue();
        }
    }
}
