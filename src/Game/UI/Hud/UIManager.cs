namespace Quenvell.UI;

/// <summary>Finds objects of the interface for the rest of the game.</summary>
public sealed class UIManager(ILogger<UIManager> logger)
{
    private readonly List<UIReference> _references = [];

    /// <summary>Null for what is not there. Should two have one name, the one that is seen.</summary>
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
