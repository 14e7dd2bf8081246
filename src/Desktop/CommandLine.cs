using Corvamere.Engine;

namespace Ostravane;

/// <summary>The command line options of the program.</summary>
internal sealed record CommandLine
{
    public const string Usage = """
        Ostravane [--quality low|medium|high] [--data FOLDER] [--headless] [--debug] [--past-lessons] [--timed]
          --quality   how much a picture may cost; unless said, as much as the machine keeps up with
          --data      where progress and settings are kept, in place of the system's folder for them
          --headless  runs without a window
          --debug     switches the debug tools on; changed content shows at once
          --past-lessons
                      begins a new game with all lessons and quests behind the player
          --timed     says when its first pictures are shown, and ends with the second
        """
#if DEBUG
        + """

          --play      plays a script (docs/playing.md) and prints what was reached
          --pictures  where the script's pictures go; only they are drawn, so that the script is done sooner
        """
#endif
        ;

    public RenderQuality? Quality { get; private init; }

    public string? DataFolder { get; private init; }

    public bool Headless { get; private init; }

    public bool Debug { get; private init; }

    public bool IsPastLessons { get; private init; }

    public bool IsTimed { get; private init; }

    public string? Script { get; private init; }

    public string? PictureFolder { get; private init; }

    /// <exception cref="FormatException">An argument is unknown or lacks its value.</exception>
    public static CommandLine Parse(IEnumerable<string> arguments)
    {
        var (command, left) = (new CommandLine(), new Queue<string>(arguments));
        while (left.TryDequeue(out var name))
        {
            command = name switch
            {
                "--headless" => command with { Headless = true },
                "--debug" => command with { Debug = true },
                "--past-lessons" => command with { IsPastLessons = true },
                "--timed" => command with { IsTimed = true },
                "--quality" => command with { Quality = TakeQuality() },
                "--data" => command with { DataFolder = TakeValue() },
#if DEBUG
                "--play" => command with { Script = TakeValue() },
                "--pictures" => command with { PictureFolder = TakeValue() },
#endif
                _ => throw new FormatException($"'{name}' is not understood."),
            };

            string TakeValue() => left.TryDequeue(out var value) && !string.IsNullOrWhiteSpace(value)
                ? value
                : throw new FormatException($"'{name}' needs a value.");

            RenderQuality TakeQuality() => TakeValue().ToLowerInvariant() switch
            {
                "low" => RenderQuality.Low,
                "medium" => RenderQuality.Medium,
                "high" => RenderQuality.High,
                var other => throw new FormatException($"'{name} {other}' is not understood."),
            };
        }

        return command;
    }
}
