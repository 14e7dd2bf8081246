using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Where the window was when the game ended, for the next start.</summary>
internal sealed record WindowPlace(int X, int Y, int Width, int Height, bool FullScreen, bool Maximised)
{
    private const int SmallestWidth = 800;
    private const int SmallestHeight = 450;
    private const float AlmostAll = 0.9f;

    /// <summary>
    /// Restores the window's place, or centres the window if its display is no longer connected. The window is never larger than the display.
    /// </summary>
    public static void Restore(WindowPlace? place)
    {
        Raylib.SetWindowMinSize(SmallestWidth, SmallestHeight);
        var monitor = place?.FindMonitor() ?? Raylib.GetCurrentMonitor();
        var corner = Raylib.GetMonitorPosition(monitor);
        var size = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        var wanted = place?.FindMonitor() is null ? Centred(corner, size) : place;
        var fitting = wanted.Within(corner, size);
        Raylib.SetWindowSize(fitting.Width, fitting.Height);
        Raylib.SetWindowPosition(fitting.X, fitting.Y);
        if (fitting is { Maximised: true, FullScreen: false }) Raylib.MaximizeWindow(); // A full-screen window would keep its previous size.
    }

    /// <summary>
    /// Returns the place, limited to the display. A window that would cover nearly all of the display is maximised, so that it doesn't cover the system's own
    /// bars.
    /// </summary>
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
        // When the game returns from full screen or a maximised window, it needs the previous place.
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
