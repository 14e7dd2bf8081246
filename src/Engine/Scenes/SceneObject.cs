namespace Corvamere.Engine;

/// <summary>An object in the tree of a scene, with a name, a pose, children, and components for its behaviour.</summary>
public partial class SceneObject
{
    private readonly List<SceneObject> _children = [];
    private readonly List<SceneComponent> _components = [];
    private bool _active = true;
    private bool _isLeaving;

    public string Name { get; set; } = "";

    /// <summary>A unique name by which <see cref="Engine.Scenes.FindTag"/> finds the object in any scene.</summary>
    public string Tag { get; set; } = "";

    /// <summary>From 0 to 31. Cameras draw the layers of their mask.</summary>
    public int Layer { get; set; }

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => _children;

    public IReadOnlyList<SceneComponent> Components => _components;

    /// <summary>Ends when the object is destroyed.</summary>
    public Lifetime Lifetime { get; } = new();

    public bool Destroyed => Lifetime.Ended;

    internal Scenes? Scenes { get; set; }

    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value) return;
            _active = value;
            if (Parent is { ActiveInTree: false }) return;
            Scenes?.ApplyActive(this, value);
        }
    }

    /// <summary>Whether the object and all its parents are active.</summary>
    public bool ActiveInTree => _active && !Destroyed && (Parent?.ActiveInTree ?? true);

    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
        {
            if (component is T found) return found;
        }

        return null;
    }

    /// <summary>Returns the object itself or one of its components, if either has this type.</summary>
    public T? As<T>() where T : class => this as T ?? Get<T>();

    /// <summary>Returns the first matching component of the object or its descendants, depth first. Includes hidden objects.</summary>
    public T? GetInChildren<T>() where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (var child in _children)
        {
            if (child.GetInChildren<T>() is { } found) return found;
        }

        return null;
    }

    public T? GetInParents<T>() where T : class => Get<T>() ?? Parent?.GetInParents<T>();

    /// <summary>Returns all matching components of the object and its descendants, depth first. Includes hidden objects.</summary>
    public List<T> GetAllInChildren<T>() where T : class
    {
        var found = new List<T>();
        AddAllInChildren(found);
        return found;
    }

    /// <summary>Returns the first descendant with this name, depth first, or null. Includes hidden objects.</summary>
    public SceneObject? Find(string name)
    {
        foreach (var child in _children)
        {
            if (child.Name == name) return child;
            if (child.Find(name) is { } found) return found;
        }

        return null;
    }

    /// <summary>Returns the first descendant with this name, or a component of it. Throws if there is none.</summary>
    public T Find<T>(string name) where T : class =>
        Find(name)?.As<T>() ?? throw new InvalidOperationException($"There is no {typeof(T).Name} '{name}' below '{Name}'.");

    /// <summary>
    /// Adds a child at the index, or at the end by default. If the child has another parent, it is removed from there. A new child is created at once if this
    /// object is in a scene.
    /// </summary>
    public void Add(SceneObject child, int index = -1)
    {
        if (child.Destroyed) throw new InvalidOperationException($"'{child.Name}' is destroyed.");
        var wasActive = child.ActiveInTree;
        child.Detach();
        _children.Insert(index < 0 ? _children.Count : Math.Min(index, _children.Count), child);
        child.Parent = this;
        Changed();
        if (child.Scenes is null) Scenes?.Enliven(child);
        else if (wasActive != child.ActiveInTree) child.Scenes.ApplyActive(child, child.ActiveInTree);
    }

    /// <summary>If the object is in a scene, the component is created at once. Otherwise it is created together with the object.</summary>
    public void Add(SceneComponent component)
    {
        component.Object = this;
        _components.Add(component);
        Scenes?.Enliven(component);
    }

    /// <summary>
    /// Hides the object, removes it from the tree and ends its waits at once. The components' Destroyed methods are called at the end of the tick.
    /// </summary>
    public void Destroy()
    {
        if (_isLeaving || Destroyed) return;
        _isLeaving = true;
        Active = false;
        Detach();
        Scenes?.Bury(this);
        EndLifetimes();
    }

    /// <summary>Destroys all children, starting with the last.</summary>
    public void DestroyChildren()
    {
        for (var i = _children.Count - 1; i >= 0; i--) _children[i].Destroy();
    }

    /// <summary>Called when the object or a descendant has changed in a way that can affect the layout of its parents.</summary>
    protected virtual void Changed() => Parent?.Changed();

    /// <summary>Called when the object or one of its parents was activated or deactivated.</summary>
    protected internal virtual void ActiveChanged() => Parent?.Changed();

    private void Detach()
    {
        if (Parent is null) return;
        Parent._children.Remove(this);
        Parent.Changed();
        Parent = null;
    }

    private void EndLifetimes()
    {
        Lifetime.End();
        foreach (var child in _children) child.EndLifetimes();
    }

    private void AddAllInChildren<T>(List<T> found) where T : class
    {
        foreach (var component in _components) if (component is T one) found.Add(one);
        foreach (var child in _children) child.AddAllInChildren(found);
    }
}
