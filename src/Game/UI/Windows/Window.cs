namespace Quenvell.UI;

/// <summary>Marks an object as a window. The window is hidden until a signal opens it.</summary>
public sealed class Window : WidgetComponent
{
    [Service] private readonly WindowsModel _windows = null!;

    public WindowTypeEnum WindowType { get; set; }

    /// <summary>
    /// The least size to which the window shrinks on a small screen before its content becomes smaller. For windows with a list, which can then scroll more.
    /// </summary>
    public Vector2? LeastSize { get; set; }

    /// <summary>How far the window stands to the right of the middle, so that something at its left stays free. On a small screen there is less room.</summary>
    public float Aside { get; set; }

    /// <summary>Whether the world stays clear, because the window is small or shows something there.</summary>
    public bool ShowsWorld { get; set; }

    /// <summary>Whether the player must choose something here before the game goes on. Only that choice closes the window.</summary>
    public bool NeedsAnswer { get; set; }

    public bool IsOpen => Object.ActiveInTree;

    internal WindowPlace Place { get; private set; } = null!;

    /// <summary>Key of the content file from which the window was made.</summary>
    internal string File { get; set; } = "";

    /// <summary>Whether content files have changed since the window was made.</summary>
    internal bool IsOld { get; set; }

    /// <summary>The picture in the window's head, or one that reaches beyond its upper edge.</summary>
    internal Widget? Picture => Object.Find("Picture") is Widget { ActiveInTree: true } picture ? picture : null;

    protected override void Created()
    {
        Place = new WindowPlace(this, _windows);
        Object.Active = false;
    }

    protected override void Enabled() => Place.Begin();

    protected override void LateUpdated() => Place.Follow();
}
