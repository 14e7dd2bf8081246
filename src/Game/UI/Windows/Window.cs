namespace Quenvell.UI;

/// <summary>Marks an object as the window of one kind. It is hidden until a signal names it.</summary>
public sealed class Window : SceneComponent
{
    /// <summary>Stays free around it on a small screen, as a part of the window.</summary>
    private const float Surroundings = 0.03f;

    /// <summary>Where the screen has room, it is that much larger than its content file says.</summary>
    private const float MostGrowth = 1.15f;

    /// <summary>The same for one that shows something in the world beside it.</summary>
    private const float MostBesideWorld = 1.1f;

    /// <summary>The height of the balances along the upper edge, which it leaves free where it can.</summary>
    private const float Balances = 54;

    /// <summary>The height of the guide's words along the lower edge, to which it leaves their room while he speaks.</summary>
    private const float Words = 80;

    /// <summary>Of the way to the place that it has beside his words, at each tick.</summary>
    private const float Speed = 0.2f;

    private PlayerHolds _holds = null!;
    private WindowsModel _windows = null!;
    private float _below;

    private Vector2 _fullSize;

    public WindowTypeEnum WindowType { get; set; }

    /// <summary>
    /// On a small screen it gives up room down to this size before all in it shrinks: for windows with a list, which then has more to scroll.
    /// </summary>
    public Vector2? LeastSize { get; set; }

    /// <summary>Of a window with a least size, where the screen has room for all of it.</summary>
    internal float FullHeight { get => _fullSize.Y; set => _fullSize.Y = value; }

    /// <summary>Its upper edge stays where it is when the window is that high. Zero leaves the window in the middle.</summary>
    internal float KeptHeight { get; set; }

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

    public void Init(PlayerHolds holds, WindowsModel windows) => (_holds, _windows) = (holds, windows);

    protected override void Created()
    {
        _fullSize = ((Widget)Object).Size;
        Object.Active = false;
    }

    protected override void Enabled()
    {
        _below = RoomForWords;
        if (NeedsAnswer) _holds.Take($"{WindowType}", PlayerHoldEnum.Buttons, WhileEnabled);
    }

    private float RoomForWords => _windows.AreExplained ? Words : 0;

    protected override void LateUpdated()
    {
        _below = MathF.Abs(RoomForWords - _below) < 0.5f ? RoomForWords : _below + (RoomForWords - _below) * Speed;
        Fit((Widget)Object);
    }

    /// <summary>
    /// It grows into a large screen, below the balances, so that all in it can be read at a glance. Where the screen is too small for it and for the
    /// picture that stands out of it, it moves down and shrinks.
    /// </summary>
    private void Fit(Widget window)
    {
        if (window.Canvas?.Area.Size is not { X: > 0 } screen) return;
        var room = (screen - new Vector2(0, _below)) / (1 + Surroundings);
        var above = window.Find("Picture") is Widget { ActiveInTree: true } picture ? StandsOut(window, picture) : 0;
        var growth = IsPassing ? 1 : ShowsWorld ? MostBesideWorld : MostGrowth;
        var clear = room.Y - Balances;
        if (LeastSize is { } least)
        {
            growth = Math.Clamp(clear / least.Y, 1, growth);
            var most = MathF.Min(growth > 1 ? clear : room.Y, room.Y - above * growth) / growth;
            window.Size = Vector2.Clamp(new Vector2(room.X / growth, most), least, _fullSize);
            if (KeptHeight > 0) window.Offset = new Vector2(0, (window.Height - MathF.Min(KeptHeight, most)) / 2 * growth);
            window.RebuildNow();
        }

        var size = window.Area.Size;
        if (size is not { X: > 0, Y: > 0 }) return;
        var fitting = MathF.Min(room.X / size.X, room.Y / (size.Y + above));
        var scale = MathF.Min(fitting, Math.Clamp(clear / size.Y, 1, growth));
        window.Scale = new Vector3(scale);
        var (half, middle) = (size.Y / 2 * scale, room.Y / 2);
        var aside = (0.5f - window.Anchor.From.X) * size.X * (scale - 1); // It keeps to its edge.
        window.Position = new Vector3(aside, Math.Max(Math.Clamp(middle - half, 0, Balances / 2), half + above * scale - middle) - _below / 2, 0);
    }

    /// <summary>How far the picture reaches beyond the upper edge, at the window's full size.</summary>
    private static float StandsOut(Widget window, Widget picture)
    {
        var (outer, inner) = (window.ScreenBox, picture.ScreenBox);
        return outer.Height > 0 ? MathF.Max(0, (outer.Y - inner.Y) * window.Area.Height / outer.Height) : 0;
    }
}
