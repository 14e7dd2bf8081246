namespace Quenvell.UI;

/// <summary>Finds objects of the interface by their type.</summary>
public sealed class UIManager(ILogger<UIManager> logger)
{
    private readonly List<UIReference> _references = [];

    /// <summary>Returns the object, or null if there is none. If there are several, returns a visible one.</summary>
    public SceneObject? GetUIReference(UITypeEnum type)
    {
        if (type == UITypeEnum.None) return null;
        var found = _references.Find(reference => reference.Type == type && reference.Object.ActiveInTree)
            ?? _references.Find(reference => reference.Type == type);
        return found?.Object;
    }

    internal void Add(UIReference reference)
    {
        if (reference.Type != UITypeEnum.None && GetUIReference(reference.Type) is { } other)
            logger.LogWarning("Two parts of the interface are named {Type}: {One} and {Other}.", reference.Type, other.Name, reference.Object.Name);
        _references.Add(reference);
    }

    internal void Remove(UIReference reference) => _references.Remove(reference);
}
