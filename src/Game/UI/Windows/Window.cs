namespace Quenvell.UI;

/// <summary>Marks an object as the window of one kind. It is hidden until a signal names it.</summary>
public sealed class Window : SceneComponent
{
    private PlayerHolds _holds = null!;
    private WindowsModel _windows = null!;

    public WindowTypeEnum WindowType { get; set; }

    /// <summary>
    /// On a small screen it gives up room down to this size before all in it shrinks: for windows with a list, which then has more to scroll.
    /// </summary>
    public Vector2? LeastSize { get; set; }

    internal WindowPlace Place { get; private set; } = null!;

    /// <summary>A message that only passes over the screen: the game stays clear behind it and can be played.</summary>
    public bool IsPassing { get; set; }

    /// <summary>The world stays clear behind it, as it shows something there. The player can't steer.</summary>
    public bool ShowsWorld { get; set; }

    /// <summary>It goes only by an answer in it, not with all the others, and the buttons around the world wait for that too.</summary>
    public bool NeedsAnswer { get; set; }

    /// <summary>The content file that it was made from.</summary>
    internal string File { get; set; } = "";

    /// <summary>The player has heard it open.</summary>
    internal bool WasOpen { get; set; }

    /// <summary>Content has changed since it was made.</summary>
    internal bool IsOld { get; set; }

    public bool IsOpen => Object.ActiveInTree;

    /// <summary>What stands out of its upper edge, or lies in its head.</summary>
    internal Widget? Picture => Object.Find("Picture") is Widget { ActiveInTree: true } picture ? picture : null;

    public void Init(PlayerHolds holds, WindowsModel windows) => (_holds, _windows) = (holds, windows);

    /// <summary>It lies there, or its picture does. In pixels.</summary>
    internal bool Covers(in Box box) => ((Widget)Object).ScreenBox.Meets(box) || Picture?.ScreenBox.Meets(box) is true;

    protected override void Created()
    {
        Place = new WindowPlace(this, _windows);
        Object.Active = false;
    }

    protected override void Enabled()
    {
        Place.Begin();
        if (NeedsAnswer) _holds.Take($"{WindowType}", PlayerHoldEnum.Buttons, WhileEnabled);
    }

    protected override void LateUpdated() => Place.Follow();
}
