using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Where the window was when the game ended, so that it opens there again.</summary>
internal sealed record WindowPlace(int X, int Y, int Width, int Height, bool FullScreen, bool Maximised)
{
    private const int SmallestWidth = 800;
    private const int SmallestHeight = 450;
    private const float AlmostAll = 0.9f;

    /// <summary>Puts the window there, or into the middle when that display is gone. It never grows out of its display.</summary>
    public static void Restore(WindowPlace? place)
    {
        Raylib.SetWindowMinSize(SmallestWidth, SmallestHeight);
        var monitor = place?.FindMonitor() ?? Raylib.GetCurrentMonitor();
        var (corner, size) = (Raylib.GetMonitorPosition(monitor), new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor)));
        var wanted = place?.FindMonitor() is null ? Centred(corner, size) : place;
        var fitting = wanted.Within(corner, size);
        Raylib.SetWindowSize(fitting.Width, fitting.Height);
        Raylib.SetWindowPosition(fitting.X, fitting.Y);
        if (fitting is { Maximised: true, FullScreen: false }) Raylib.MaximizeWindow(); // A full picture would keep its smaller size.
    }

    /// <summary>As much of it as the display holds. What fills nearly all is maximised, so that the system's own bars keep their place.</summary>
    public WindowPlace Within(Vector2 corner, Vector2 size)
    {
        var (width, height) = (Math.Min(Width, (int)size.X), Math.Min(Height, (int)size.Y));
        return this with
        {
            X = Math.Clamp(X, (int)corner.X, (int)(corner.X + size.X) - width),
            Y = Math.Clamp(Y, (int)corner.Y, (int)(corner.Y + size.Y) - height),
            Width = width,
            Height = height,
            Maximised = Maximised || width >= size.X || height >= size.Y * AlmostAll,
        };
    }

    public static WindowPlace Now(bool fullScreen, WindowPlace? before)
    {
        // What a full or maximised window covers is not the place to come back to.
        if ((fullScreen || Raylib.IsWindowMaximized()) && before is not null)
            return before with { FullScreen = fullScreen, Maximised = Raylib.IsWindowMaximized() };
        var position = Raylib.GetWindowPosition();
        return new WindowPlace((int)position.X, (int)position.Y, Raylib.GetScreenWidth(), Raylib.GetScreenHeight(), fullScreen, Maximised: false);
    }

    private static WindowPlace Centred(Vector2 corner, Vector2 size)
    {
        var (width, height) = (Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var middle = corner + size / 2;
        return new WindowPlace((int)middle.X - width / 2, (int)middle.Y - height / 2, width, height, FullScreen: false, Maximised: false);
    }

    private int? FindMonitor()
    {
        if (Width < SmallestWidth || Height < SmallestHeight) return null;
        for (var i = 0; i < Raylib.GetMonitorCount(); i++)
        {
            var corner = Raylib.GetMonitorPosition(i);
            var middle = new Vector2(X + Width / 2, Y + Height / 2) - corner;
            if (middle.X > 0 && middle.Y > 0 && middle.X < Raylib.GetMonitorWidth(i) && middle.Y < Raylib.GetMonitorHeight(i)) return i;
        }

        return null;
    }
}
