/*
 * Reads the child list by index and skips inactive children and non-widgets, so a loop tolerates
 * children that are added meanwhile.
 */
namespace Corvamere.Engine;

/// <summary>Enumerates the active widgets among the children of an object.</summary>
public struct ShownWidgets(IReadOnlyList<SceneObject> children)
{
    private int _next;

    public Widget Current { get; private set; } = null!;

    /// <summary>
    /// Returns a copy, so a loop doesn't advance the original value.
    /// </summary>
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
