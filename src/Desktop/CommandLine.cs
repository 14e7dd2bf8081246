using Corvamere.Engine;

namespace Ostravane;

/// <summary>The command line options of the program.</summary>
internal sealed record CommandLine
{
    public const string Usage = """
        Ostravane [--quality low|medium|high] [--data FOLDER] [--headless] [--debug] [--past-lessons] [--timed]
          --quality   quality of the pictures; by default the best that the machine can keep up with
          --data      folder for saves and settings, instead of the system's usual one
          --headless  runs without a window
          --debug     enables the developer's menu and reloads content files when they change
          --past-lessons
                      starts a new game with all lessons and quests completed
          --timed     prints when the first two pictures are shown, then exits
        """
#if DEBUG
        + """

          --play      plays a script (see docs/playing.md) and prints its results
          --pictures  folder for the pictures that the script takes; nothing else is drawn, which is faster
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
        var command = new CommandLine();
        var left = new Queue<string>(arguments);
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
