using System.Text.Json;
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Where the window was when the game ended, so that it opens there again.</summary>
internal sealed record WindowPlace(int X, int Y, int Width, int Height, bool FullScreen, bool Maximised)
{
    private const int SmallestWidth = 800;
    private const int SmallestHeight = 450;

    public static WindowPlace? Load(string file)
    {
        try
        {
            return File.Exists(file) ? JsonSerializer.Deserialize<WindowPlace>(File.ReadAllText(file)) : null;
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>Puts the window there, or into the middle when that display is gone.</summary>
    public static void Restore(WindowPlace? place)
    {
        Raylib.SetWindowMinSize(SmallestWidth, SmallestHeight);
        if (place is null || !place.IsVisible()) return;
        Raylib.SetWindowSize(place.Width, place.Height);
        Raylib.SetWindowPosition(place.X, place.Y);
        if (place.Maximised) Raylib.MaximizeWindow();
    }

    public static WindowPlace Now(bool fullScreen, WindowPlace? before)
    {
        // What a full or maximised window covers is not the place to come back to.
        if ((fullScreen || Raylib.IsWindowMaximized()) && before is not null)
            return before with { FullScreen = fullScreen, Maximised = Raylib.IsWindowMaximized() };
        var position = Raylib.GetWindowPosition();
        return new WindowPlace((int)position.X, (int)position.Y, Raylib.GetScreenWidth(), Raylib.GetScreenHeight(), fullScreen, false);
    }

    public void Save(string file, ILogger logger)
    {
        try
        {
            File.WriteAllText(file, JsonSerializer.Serialize(this));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            logger.LogWarning("The window's place can't be kept: {Reason}", exception.Message);
        }
    }

    private bool IsVisible()
    {
        if (Width < SmallestWidth || Height < SmallestHeight) return false;
        for (var i = 0; i < Raylib.GetMonitorCount(); i++)
        {
            var corner = Raylib.GetMonitorPosition(i);
            var middle = new Vector2(X + Width / 2, Y + Height / 2) - corner;
            if (middle.X > 0 && middle.Y > 0 && middle.X < Raylib.GetMonitorWidth(i) && middle.Y < Raylib.GetMonitorHeight(i)) return true;
        }

        return false;
    }
}
