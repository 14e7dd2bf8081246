namespace Quenvell.UI;

/// <summary>Marks an object as a window. The window is hidden until a signal opens it.</summary>
public sealed class Window : WidgetComponent
{
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly ConversationInput _conversation = null!;

    public WindowTypeEnum WindowType { get; set; }

    /// <summary>
    /// The least size to which the window shrinks on a small screen before its content becomes smaller. For windows with a list, which can then scroll more.
    /// </summary>
    public Vector2? LeastSize { get; set; }

    internal WindowPlace Place { get; private set; } = null!;

    /// <summary>Whether the window is a short message. The game behind it stays clear and can be played.</summary>
    public bool IsPassing { get; set; }

    /// <summary>Whether the world behind the window stays clear, because the window shows something there. The player still can't steer.</summary>
    public bool ShowsWorld { get; set; }

    /// <summary>Whether the window can only be closed by an answer in it. The buttons of the HUD are locked until then.</summary>
    public bool NeedsAnswer { get; set; }

    /// <summary>The button that leads back to the window before, or null.</summary>
    internal Button? Back { get; set; }

    /// <summary>Key of the content file from which the window was made.</summary>
    internal string File { get; set; } = "";

    /// <summary>Whether the window was open at the last tick. Used to play a sound when that changes.</summary>
    internal bool WasOpen { get; set; }

    /// <summary>Whether content files have changed since the window was made.</summary>
    internal bool IsOld { get; set; }

    public bool IsOpen => Object.ActiveInTree;

    /// <summary>The picture in the window's head, or one that reaches beyond its upper edge.</summary>
    internal Widget? Picture => Object.Find("Picture") is Widget { ActiveInTree: true } picture ? picture : null;

    /// <summary>Returns whether the window or its picture overlaps this area of the screen, in pixels.</summary>
    internal bool Covers(in Box box) => Widget.ScreenBox.Meets(box) || Picture?.ScreenBox.Meets(box) is true;

    protected override void Created()
    {
        Place = new WindowPlace(this, _conversation);
        Object.Active = false;
    }

    protected override void Enabled()
    {
        Place.Begin();
        if (NeedsAnswer) _holds.Take($"{WindowType}", PlayerHoldEnum.Buttons, WhileEnabled);
    }

    protected override void LateUpdated() => Place.Follow();
}
