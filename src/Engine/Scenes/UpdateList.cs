namespace Corvamere.Engine;

/// <summary>Components that are called in every tick. Components may be added and removed during a run; a new one is first called in the next tick.</summary>
internal sealed class UpdateList(ILogger logger)
{
    private readonly List<SceneComponent?> _components = [];
    private bool _hasGaps;

    public void Add(SceneComponent component) => _components.Add(component);

    public void Remove(SceneComponent component)
    {
        var index = _components.IndexOf(component);
        if (index < 0) return;
        _components[index] = null;
        _hasGaps = true;
    }

    public void Run(Action<SceneComponent> call)
    {
        var count = _components.Count;
        for (var i = 0; i < count; i++)
        {
            if (_components[i] is not { IsEnabled: true } component) continue;
            try
            {
                call(component);
            }
            catch (Exception exception)
            {
                logger.LogError(exception, "{Component} on '{Object}' failed in its update.", component.GetType().Name, component.Object.Name);
            }
        }

        if (!_hasGaps) return;
        _components.RemoveAll(static component => component is null);
        _hasGaps = false;
    }
}
