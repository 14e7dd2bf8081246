namespace Quenvell.UI;

/// <summary>Calculates the size and the place of a window for the current screen.</summary>
internal sealed class WindowPlace(Window window, WindowsModel windows)
{
    /// <summary>Space to keep free around the window on a small screen, as a share of its size.</summary>
    private const float Surroundings = 0.01f;

    /// <summary>Greatest scale of a window on a large screen.</summary>
    private const float MostGrowth = 1.15f;

    /// <summary>Height of the balances at the top, which the window leaves free if possible.</summary>
    private const float Balances = 54;

    /// <summary>Width of the menu at the right. No window grows so much that it covers the menu's buttons.</summary>
    private const float Menu = 118;

    /// <summary>Height of the guide's text at the bottom, for which the window leaves room while he speaks.</summary>
    private const float Words = 80;

    /// <summary>Share of the remaining distance that the window moves per tick to make room for the guide's text.</summary>
    private const float Speed = 0.2f;

    private readonly Widget _widget = window.Widget;
    private Vector2 _fullSize = window.Widget.Size;
    private float _below;
    private bool _isNew;

    /// <summary>Full height of a window with a least size, on a screen that has enough room.</summary>
    public float FullHeight { set => _fullSize.Y = value; }

    /// <summary>If above 0, the upper edge stays where it is at this height. Otherwise the window is centred.</summary>
    public float KeptHeight { get; set; }

    private float RoomForWords => windows.HaveTextBelow ? Words : 0;

    /// <summary>Lets the next call of <see cref="Follow"/> place the window without any movement, because it opens.</summary>
    public void Begin() => _isNew = true;

    /// <summary>Once the window has made room for the guide's text it stays there, so that no button moves away from the pointer when he has spoken.</summary>
    public void Follow()
    {
        var room = _isNew ? RoomForWords : MathF.Max(RoomForWords, _below);
        _below = _isNew || room - _below < 0.5f ? room : _below + (room - _below) * Speed;
        _isNew = false;
        if (_widget.Canvas?.Area.Size is { X: > 0 } screen) Fit((screen - new Vector2(0, _below)) / (1 + Surroundings));
    }

    /// <summary>
    /// Enlarges the window on a large screen, below the balances, so that it is easy to read. If the screen is too small for the window and the picture above
    /// its edge, the window moves down and shrinks.
    /// </summary>
    private void Fit(Vector2 room)
    {
        var above = window.Picture is { } picture ? StandsOut(picture) : 0;
        var growth = window.ShowsWorld ? 1 : Math.Clamp((room.X * (1 + Surroundings) - 2 * (Menu + window.Aside)) / _fullSize.X, 1, MostGrowth);
        var clear = room.Y - Balances;
        if (window.LeastSize is { } least)
        {
            growth = Math.Clamp(clear / least.Y, 1, growth);
            var most = MathF.Min(growth > 1 ? clear : room.Y, room.Y - above * growth) / growth;
            _widget.Size = Vector2.Clamp(new Vector2(room.X / growth, most), least, _fullSize);
            if (KeptHeight > 0) _widget.Offset = _widget.Offset with { Y = (_widget.Height - MathF.Min(KeptHeight, most)) / 2 * growth };
            _widget.RebuildNow();
        }

        var size = _widget.Area.Size;
        if (size is not { X: > 0, Y: > 0 }) return;
        var fitting = MathF.Min(room.X / size.X, room.Y / (size.Y + above));
        var scale = MathF.Min(fitting, Math.Clamp(clear / size.Y, 1, growth));
        _widget.Scale = new Vector3(scale);

        // A window that is anchored to a side stays there when it is scaled.
        var half = size.Y / 2 * scale;
        var middle = room.Y / 2;
        var aside = (0.5f - _widget.Anchor.From.X) * size.X * (scale - 1) + MathF.Min(window.Aside, (room.X - size.X * scale) / 2);
        _widget.Position = new Vector3(aside, Math.Max(Math.Clamp(middle - half, 0, Balances / 2), half + above * scale - middle) - _below / 2, 0);
    }

    /// <summary>Returns how far the picture reaches beyond the upper edge, in units of the unscaled window.</summary>
    private float StandsOut(Widget picture)
    {
        var (outer, inner) = (_widget.ScreenBox, picture.ScreenBox);
        return outer.Height > 0 ? MathF.Max(0, (outer.Y - inner.Y) * _widget.Area.Height / outer.Height) : 0;
    }
}
