namespace Quenvell.UI;

/// <summary>How large a window is on this screen, and where it stands.</summary>
internal sealed class WindowPlace(Window window, WindowsModel windows)
{
    /// <summary>Stays free around it on a small screen, as a part of the window.</summary>
    private const float Surroundings = 0.03f;

    /// <summary>Where the screen has room, it is that much larger than its content file says.</summary>
    private const float MostGrowth = 1.15f;

    /// <summary>The same for one that shows something in the world beside it.</summary>
    private const float MostBesideWorld = 1.1f;

    /// <summary>The height of the balances along the upper edge, which it leaves free where it can.</summary>
    private const float Balances = 54;

    /// <summary>The width of the menu along the right edge. No window grows over half of its buttons.</summary>
    private const float Menu = 118;

    /// <summary>
    /// The height of the guide's words along the lower edge, to which it leaves their room. It keeps that when he has spoken, also when it opens again:
    /// the player may be about to press something in it, and his hand knows the place.
    /// </summary>
    private const float Words = 80;

    /// <summary>Of the way to the place that it has beside his words, at each tick.</summary>
    private const float Speed = 0.2f;

    private readonly Widget _widget = (Widget)window.Object;
    private Vector2 _fullSize = ((Widget)window.Object).Size;
    private float _below;
    private bool _wasExplained;

    /// <summary>Of a window with a least size, where the screen has room for all of it.</summary>
    public float FullHeight { set => _fullSize.Y = value; }

    /// <summary>Its upper edge stays where it is when the window is that high. Zero leaves the window in the middle.</summary>
    public float KeptHeight { get; set; }

    private float RoomForWords => _wasExplained ? Words : 0;

    /// <summary>It opens where it will stay.</summary>
    public void Begin()
    {
        _wasExplained |= windows.AreExplained;
        _below = RoomForWords;
    }

    public void Follow()
    {
        _wasExplained |= windows.AreExplained;
        _below = MathF.Abs(RoomForWords - _below) < 0.5f ? RoomForWords : _below + (RoomForWords - _below) * Speed;
        if (_widget.Canvas?.Area.Size is { X: > 0 } screen) Fit((screen - new Vector2(0, _below)) / (1 + Surroundings));
    }

    /// <summary>
    /// It grows into a large screen, below the balances, so that all in it can be read at a glance. Where the screen is too small for it and for the
    /// picture that stands out of it, it moves down and shrinks.
    /// </summary>
    private void Fit(Vector2 room)
    {
        var above = window.Picture is { } picture ? StandsOut(picture) : 0;
        var growth = window.IsPassing ? 1
            : window.ShowsWorld ? MostBesideWorld
            : Math.Clamp((room.X * (1 + Surroundings) - 2 * Menu) / _fullSize.X, 1, MostGrowth);
        var clear = room.Y - Balances;
        if (window.LeastSize is { } least)
        {
            growth = Math.Clamp(clear / least.Y, 1, growth);
            var most = MathF.Min(growth > 1 ? clear : room.Y, room.Y - above * growth) / growth;
            _widget.Size = Vector2.Clamp(new Vector2(room.X / growth, most), least, _fullSize);
            if (KeptHeight > 0) _widget.Offset = new Vector2(0, (_widget.Height - MathF.Min(KeptHeight, most)) / 2 * growth);
            _widget.RebuildNow();
        }

        var size = _widget.Area.Size;
        if (size is not { X: > 0, Y: > 0 }) return;
        var fitting = MathF.Min(room.X / size.X, room.Y / (size.Y + above));
        var scale = MathF.Min(fitting, Math.Clamp(clear / size.Y, 1, growth));
        _widget.Scale = new Vector3(scale);

        // A window that is anchored to a side stays there while it grows.
        var (half, middle) = (size.Y / 2 * scale, room.Y / 2);
        var aside = (0.5f - _widget.Anchor.From.X) * size.X * (scale - 1);
        _widget.Position = new Vector3(aside, Math.Max(Math.Clamp(middle - half, 0, Balances / 2), half + above * scale - middle) - _below / 2, 0);
    }

    /// <summary>How far the picture reaches beyond the upper edge, at the window's full size.</summary>
    private float StandsOut(Widget picture)
    {
        var (outer, inner) = (_widget.ScreenBox, picture.ScreenBox);
        return outer.Height > 0 ? MathF.Max(0, (outer.Y - inner.Y) * _widget.Area.Height / outer.Height) : 0;
    }
}
