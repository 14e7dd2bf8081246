using System.Globalization;

namespace Quenvell.Screens;

/// <summary>The options from the command line.</summary>
internal sealed record ScreenOptions(
    string Name, string Part, int Ticks, (int Number, int Of) Share, string? Picture, RenderQuality Quality, bool Measures, Vector2? Size)
{
    /// <summary>Stands for all screens.</summary>
    public const string All = "all";

    public const string Usage = """
        Screens NAME|all [PART] [--ticks N] [--picture FILE.png] [--quality low|medium|high] [--size 1280x720] [--share 1/2] [--measure]
          Without --ticks it runs until the window is closed. --picture shows how it looked at the end.
          A series shows each of its things for so many ticks, and keeps a picture of each; PART is what their names must hold.
          With "all", the pictures lie in the folder of FILE and are named after their screens;
          --share 1/2 shows every second of them, so that two processes are done sooner.
        """;

    /// <summary>Returns the options for one of several screens. Its picture is named after the screen.</summary>
    public ScreenOptions For(Type screen) =>
        Name == All && Picture is not null ? this with { Picture = Path.Combine(Path.GetDirectoryName(Picture)!, screen.Name + ".png") } : this;

    public static ScreenOptions Parse(string[] args)
    {
        string? After(string flag) => Array.IndexOf(args, flag) is var at and >= 0 && at + 1 < args.Length ? args[at + 1] : null;
        return new ScreenOptions(
            args.FirstOrDefault(static arg => !arg.StartsWith('-')) ?? "",
            args is [_, var part, ..] && !part.StartsWith('-') ? part : "",
            int.Parse(After("--ticks") ?? "0", CultureInfo.InvariantCulture),
            After("--share")?.Split('/') is [var number, var of]
                ? (int.Parse(number, CultureInfo.InvariantCulture), int.Parse(of, CultureInfo.InvariantCulture))
                : (1, 1),
            After("--picture"),
            Enum.Parse<RenderQuality>(After("--quality") ?? "high", true),
            args.Contains("--measure"),
            After("--size")?.Split('x') is [var width, var height]
                ? new Vector2(int.Parse(width, CultureInfo.InvariantCulture), int.Parse(height, CultureInfo.InvariantCulture))
                : null);
    }
}
