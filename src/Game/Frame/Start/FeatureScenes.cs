namespace Quenvell.Main;

/// <summary>
/// Takes the player from the game into the scene of a feature and back. One switch runs at a time; asking twice for the same is asking once.
/// </summary>
public sealed class FeatureScenes(IEnumerable<IFeatureScene> scenes, Waits waits, Lifetime lifetime, ILogger<FeatureScenes> logger) : IInitializable
{
    private readonly Queue<(IFeatureScene Scene, bool IsShown)> _requests = new();
    private readonly HashSet<IFeatureScene> _shown = [];

    /// <summary>The player is about to be taken into one of them, or back.</summary>
    public event Action? Switching;

    /// <summary>One of them has taken the game's place, and has not given it back yet.</summary>
    public bool AreShown => _shown.Count > 0 || _requests.Count > 0;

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

            // What was left is gone with the end of the tick. Until then it must not be entered anew.
            if (!isShown) await waits.NextTick(lifetime);
            _requests.Dequeue();
        }
    }
}
