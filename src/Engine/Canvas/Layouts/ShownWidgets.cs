namespace Corvamere.Engine;

/// <summary>Walks over the widgets right below another one, but for the hidden.</summary>
public struct ShownWidgets(IReadOnlyList<SceneObject> children)
{
    private int _next;

    public Widget Current { get; private set; } = null!;

    public readonly ShownWidgets GetEnumerator() => this;

    public bool MoveNext()
    {
        while (_next < children.Count)
        {
            if (children[_next++] is not Widget { Active: true } child) continue;
            Current = child;
            return true;
        }

        return false;
    }
}
