/*
 * Turns the command line into an immutable record. Parse reads the arguments once, and For derives
 * a copy per screen when all are shown, so that their pictures do not overwrite each other.
 * Numbers that cannot be read throw.
 */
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
          --ticks    number of ticks to run; by default until the window is closed
          --picture  saves the last picture; with "all", one per screen in the folder of FILE
          --share    runs only a part of the screens, such as every second one with 1/2, for several processes side by side
          --measure  prints how long the pictures took
          Some screens are a series. They show each item for the given number of ticks; PART selects items by a part of their name.
        """;

    /// <summary>Returns the options for one of several screens. Its picture is named after the screen.</summary>
    public ScreenOptions For(Type screen) =>
        Name == All && Picture is not null ? this with { Picture = Path.Combine(Path.GetDirectoryName(Picture)!, screen.Name + ".png") } : this;

    public static ScreenOptions Parse(string[] args)
    {
        // Gives the word behind the first occurrence of the flag, or null when the flag is absent
        // or stands last, which leads to the defaults below.
        string? After(string flag) => Array.IndexOf(args, flag) is var at and >= 0 && at + 1 < args.Length ? args[at + 1] : null;
        // The name is the first word without a dash, so it has to come before flags that take a
        // value. The part counts only as the second word. Share and size need exactly two pieces,
        // so 1/2 gives (1, 2), while a lone 2 falls back to (1, 1).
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
