namespace Corvamere.Engine;

/// <summary>A thing in the tree of a scene: a name, a place, children, and components that make it act.</summary>
public partial class SceneObject
{
    private readonly List<SceneObject> _children = [];
    private readonly List<SceneComponent> _components = [];
    private bool _active = true;
    private bool _isLeaving;

    public string Name { get; set; } = "";

    /// <summary>A name by which the scenes find the object; see <see cref="Scenes.FindTag"/>.</summary>
    public string Tag { get; set; } = "";

    /// <summary>0 to 31; cameras draw the layers of their mask.</summary>
    public int Layer { get; set; }

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => _children;

    public IReadOnlyList<SceneComponent> Components => _components;

    /// <summary>Ends when the object is destroyed.</summary>
    public Lifetime Lifetime { get; } = new();

    public bool Destroyed => Lifetime.Ended;

    internal Scenes? Scenes { get; set; }

    /// <summary>Whether the object is switched on; setting what it already is does nothing.</summary>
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

    /// <summary>Switched on, as is everything above it.</summary>
    public bool ActiveInTree => _active && !Destroyed && (Parent?.ActiveInTree ?? true);

    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
        {
            if (component is T found) return found;
        }

        return null;
    }

    /// <summary>The object itself or a component of it, whichever is of the type.</summary>
    public T? As<T>() where T : class => this as T ?? Get<T>();

    /// <summary>The first component of the kind here or below, depth first, hidden objects included.</summary>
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

    /// <summary>All components of the kind here and below, depth first, hidden objects included.</summary>
    public List<T> GetAllInChildren<T>() where T : class
    {
        var found = new List<T>();
        AddAllInChildren(found);
        return found;
    }

    /// <summary>The first object with the name below this one, depth first, hidden ones included.</summary>
    public SceneObject? Find(string name)
    {
        foreach (var child in _children)
        {
            if (child.Name == name) return child;
            if (child.Find(name) is { } found) return found;
        }

        return null;
    }

    /// <summary>What must be there: the first object with the name below this one, or a component of it.</summary>
    public T Find<T>(string name) where T : class =>
        Find(name)?.As<T>() ?? throw new InvalidOperationException($"There is no {typeof(T).Name} '{name}' below '{Name}'.");

    /// <summary>Takes the child from where it is and puts it last, or at the index. A new one comes to life if this object is alive.</summary>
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

    /// <summary>It begins its life at once if the object is alive, else together with it.</summary>
    public void Add(SceneComponent component)
    {
        component.Object = this;
        _components.Add(component);
        Scenes?.Enliven(component);
    }

    /// <summary>Gone from the tree at once, hidden and its waits ended; its components hear of it at the end of the tick.</summary>
    public void Destroy()
    {
        if (_isLeaving || Destroyed) return;
        _isLeaving = true;
        Active = false;
        Detach();
        Scenes?.Bury(this);
        EndLifetimes();
    }

    /// <summary>Destroys all children, the last first.</summary>
    public void DestroyChildren()
    {
        for (var i = _children.Count - 1; i >= 0; i--) _children[i].Destroy();
    }

    /// <summary>Something below or in this object changed in a way that its surroundings may care for, such as a layout.</summary>
    protected virtual void Changed() => Parent?.Changed();

    /// <summary>The object or something above it was switched on or off.</summary>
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
