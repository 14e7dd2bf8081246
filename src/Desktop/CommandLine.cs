using Corvamere.Engine;

namespace Ostravane;

/// <summary>What the player asked for when starting the program.</summary>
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
    public static CommandLine Parse(ReadOnlySpan<string> arguments)
    {
        var command = new CommandLine();
        for (var i = 0; i < arguments.Length; i++)
        {
            var name = arguments[i];
            var value = i + 1 < arguments.Length ? arguments[i + 1] : null;
            command = name switch
            {
                "--headless" => command with { Headless = true },
                "--debug" => command with { Debug = true },
                "--past-lessons" => command with { IsPastLessons = true },
                "--timed" => command with { IsTimed = true },
                "--quality" when Enum.GetNames<RenderQuality>().Contains(value, StringComparer.OrdinalIgnoreCase)
                    && Enum.TryParse<RenderQuality>(value, ignoreCase: true, out var quality) => command with { Quality = quality },
                "--data" when !string.IsNullOrWhiteSpace(value) => command with { DataFolder = value },
#if DEBUG
                "--play" when !string.IsNullOrWhiteSpace(value) => command with { Script = value },
                "--pictures" when !string.IsNullOrWhiteSpace(value) => command with { PictureFolder = value },
#endif
                _ => throw new FormatException($"'{name}{(value is null ? "" : " " + value)}' is not understood."),
            };
            if (name is not ("--headless" or "--debug" or "--past-lessons" or "--timed")) i++;
        }

        return command;
    }
}
