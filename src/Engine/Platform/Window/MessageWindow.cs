using System.Text;
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>A small window with a message, for a game that can't start. It needs none of the game's files.</summary>
public static class MessageWindow
{
    private const int Width = 760, Height = 300, Margin = 40, TextSize = 20, LineHeight = 30, SecondsShown = 60;

    private static readonly Color Ground = new(24, 18, 63, 255), Edge = new(157, 141, 255, 255), Text = new(240, 238, 255, 255);

    /// <summary>Returns when the player has closed the window, or after a minute.</summary>
    public static void Show(string title, string text)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.SetConfigFlags(ConfigFlags.Msaa4xHint);
        Raylib.InitWindow(Width, Height, title);
        Raylib.SetTargetFPS(30);
        var lines = Wrap(text);
        while (!Raylib.WindowShouldClose() && Raylib.GetKeyPressed() == 0 && !Raylib.IsMouseButtonReleased(MouseButton.Left) && Raylib.GetTime() < SecondsShown)
        {
            Raylib.BeginDrawing();
            Raylib.ClearBackground(Ground);
            Raylib.DrawRectangle(0, 0, Width, 6, Edge);
            for (var i = 0; i < lines.Count; i++) Raylib.DrawText(lines[i], Margin, Margin + i * LineHeight, TextSize, Text);
            Raylib.DrawText("Press any key to close", Margin, Height - Margin - TextSize / 2, TextSize, Edge);
            Raylib.EndDrawing();
        }

        Raylib.CloseWindow();
    }

    // A path may be longer than a line, so lines can also end within a word.
    private static List<string> Wrap(string text)
    {
        var lines = new List<string>();
        var line = new StringBuilder();
        foreach (var letter in text)
        {
            line.Append(letter);
            if (letter != '\n' && Raylib.MeasureText(line.ToString(), TextSize) <= Width - 2 * Margin) continue;
            var space = letter == '\n' ? line.Length - 1 : line.ToString().LastIndexOf(' ');
            var end = space > 0 ? space : line.Length - 1;
            lines.Add(line.ToString(0, end));
            line.Remove(0, space > 0 ? end + 1 : end);
        }

        lines.Add(line.ToString());
        return lines;
    }
}
