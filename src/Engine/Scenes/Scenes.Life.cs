namespace Corvamere.Engine;

/// <summary>Creates, activates, updates and destroys objects.</summary>
public sealed partial class Scenes
{
    private readonly ComponentCallTable _calls = new();
    private readonly UpdateList _updates;
    private readonly UpdateList _lateUpdates;
    private readonly List<SceneObject> _buried = [];

    // The children that are being activated or deactivated. Those of nested levels follow each other in the list.
    private readonly List<SceneObject> _switched = [];

    private readonly Action<SceneComponent> _enable;
    private readonly Action<SceneComponent> _disable;

    internal void Update() => _updates.Run(static component => component.Update());

    internal void LateUpdate() => _lateUpdates.Run(static component => component.LateUpdate());

    /// <summary>
    /// Creates a new tree below an existing parent: first all components get their services, then Created is called on all, and Enabled on the active ones.
    /// </summary>
    internal void Enliven(SceneObject made)
    {
        var injector = RootOf(made).Injector;
        var all = new List<SceneObject>();
        ForAll(made, all.Add);
        foreach (var item in all) Adopt(item, injector);

        // A component may create more objects here. They have already been handled then.
        foreach (var item in all) ForComponents(item, "Created", static component => component.Create());
        if (made.ActiveInTree) ApplyActive(made, true);
    }

    /// <summary>Creates a component that was added to an existing object.</summary>
    internal void Enliven(SceneComponent added)
    {
        Guard(added, "Services", RootOf(added.Object).Injector.Inject);
        Guard(added, "Created", static component => component.Create());
        Guard(added, "Enabled", _enable);
    }

    internal void ApplyActive(SceneObject changed, bool active)
    {
        // Components may activate, deactivate or remove children during these calls. The other children must still be handled.
        var first = _switched.Count;
        for (var i = 0; i < changed.Children.Count; i++)
        {
            if (changed.Children[i].Active) _switched.Add(changed.Children[i]);
        }

        var end = _switched.Count;

        try
        {
            changed.ActiveChanged();
        }
        catch (Exception exception)
        {
            _logger.LogError(exception, "'{Object}' failed when it was switched.", changed.Name);
        }

        ForComponents(changed, active ? "Enabled" : "Disabled", active ? _enable : _disable);

        for (var i = first; i < end; i++)
        {
            var child = _switched[i];
            if (child.Parent == changed && child.ActiveInTree == active) ApplyActive(child, active);
        }

        _switched.RemoveRange(first, end - first);
    }

    internal void Bury(SceneObject destroyed) => _buried.Add(destroyed);

    /// <summary>Calls Destroyed on the components of everything that was destroyed in this tick.</summary>
    internal void Sweep()
    {
        for (var i = 0; i < _buried.Count; i++)
        {
            ForAll(_buried[i], buried =>
            {
                if (_tagged.GetValueOrDefault(buried.Tag) == buried) _tagged.Remove(buried.Tag);
                ForComponents(buried, "Destroyed", static component => component.Destroy());
            });
            if (_buried[i] is SceneRoot root) Close(root);
        }

        _buried.Clear();
    }

    private static SceneRoot RootOf(SceneObject at)
    {
        while (at.Parent is { } parent) at = parent;
        return at as SceneRoot ?? throw new InvalidOperationException($"'{at.Name}' is in no scene.");
    }

    private static void ForAll(SceneObject at, Action<SceneObject> call)
    {
        call(at);
        for (var i = 0; i < at.Children.Count; i++) ForAll(at.Children[i], call);
    }

    private void Adopt(SceneObject made, Injector injector)
    {
        made.Scenes = this;
        made.BornAt = Tick;
        if (made.Tag.Length > 0) _tagged[made.Tag] = made;
        ForComponents(made, "Services", injector.Inject);
    }

    private void EnableIfActive(SceneComponent component)
    {
        if (component.IsEnabled || !component.Object.ActiveInTree) return;
        var calls = _calls.Of(component);
        if (calls != ComponentCalls.None) _updates.Add(component);
        if (calls.HasFlag(ComponentCalls.LateUpdate)) _lateUpdates.Add(component);
        component.Enable();
    }

    private void Disable(SceneComponent component)
    {
        // A previous component may have activated the object again.
        if (!component.IsEnabled || component.Object.ActiveInTree) return;
        _updates.Remove(component);
        _lateUpdates.Remove(component);
        component.Disable();
    }

    private void ForComponents(SceneObject owner, string what, Action<SceneComponent> call)
    {
        // Components that are added during the calls have already been handled.
        var count = owner.Components.Count;
        for (var i = 0; i < count; i++) Guard(owner.Components[i], what, call);
    }

    private void Guard(SceneComponent component, string what, Action<SceneComponent> call)
    {
        try
        {
            call(component);
        }
        catch (Exception exception)
        {
            _logger.LogError(exception, "{Component} on '{Object}' failed in {Call}.", component.GetType().Name, component.Object.Name, what);
        }
    }
}
