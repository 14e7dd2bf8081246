using System.Globalization;

namespace Quenvell.Play;

/// <summary>Parses play scripts, which have one step per line. The words are described in docs/playing.md.</summary>
public static class PlayScript
{
    private const double PatienceSeconds = 60;

    /// <exception cref="FormatException">A line is no valid step. The message names it.</exception>
    public static IReadOnlyList<(int Line, string Text, IPlayStep Step)> Parse(string text)
    {
        var steps = new List<(int, string, IPlayStep)>();
        var lines = text.Split('\n');
        for (var i = 0; i < lines.Length; i++)
        {
            var line = lines[i].Split('#')[0].Trim();
            if (line.Length == 0) continue;
            try
            {
                steps.Add((i + 1, line, Step(line.Split(' ', StringSplitOptions.RemoveEmptyEntries))));
            }
            catch (FormatException exception)
            {
                throw new FormatException($"Line {i + 1}, \"{line}\": {exception.Message}", exception);
            }
        }

        return steps;
    }

    /// <summary>Parses steps that are separated by semicolons, such as "press MenuButton; wait 1".</summary>
    internal static IEnumerable<IPlayStep> Steps(string line) => Parse(line.Replace(';', '\n')).Select(static step => step.Step);

    internal static double Number(string word) =>
        double.TryParse(word, CultureInfo.InvariantCulture, out var number) && double.IsFinite(number)
            ? number
            : throw new FormatException($"'{word}' is no number");

    internal static int Count(string word) =>
        int.TryParse(word, CultureInfo.InvariantCulture, out var count) ? count : throw new FormatException($"'{word}' is no whole number");

    private static IPlayStep Step(string[] words) => words switch
    {
        ["steer", var degrees, var seconds] => new SteerStep(Number(degrees), Number(seconds)),
        ["fly", "to", "singularity"] => new FlyToStep("singularity", static view => view.Singularity),
        ["fly", "to", "particles", var seconds] => new GatherStep(Number(seconds)),
        ["gather", var name, var seconds] when Enum.TryParse<ResourceTypeEnum>(name, out var resource) => new GatherStep(Number(seconds), resource),
        ["play", var seconds] => new CasualStep(Number(seconds)),
        ["wheel", var notches] => Turn(Number(notches)),
        ["press", var name] => new PressStep(name),
        ["hold", var name, var seconds] => new PressStep(name, Number(seconds)),
        ["take"] => new TakeStep(),
        ["pick", .. var name] => new PickStep(string.Join(' ', name)),
        ["type", .. var text] => Type(string.Join(' ', text)),
        ["wait", var seconds] => new WaitStep(Number(seconds)),
        ["until", .. var condition, "within", var seconds] => new UntilStep(PlayCondition.Parse(condition), Number(seconds)),
        ["until", .. var condition] => new UntilStep(PlayCondition.Parse(condition), PatienceSeconds),
        ["expect", .. var condition] => new UntilStep(PlayCondition.Parse(condition), 0),
        ["picture", var name] => new PictureStep(name),
        ["film", var name, var pictures, var ticksApart] => Film(name, Count(pictures), Math.Max(1, Count(ticksApart))),
        ["quit"] => new ActStep(static play => play.Quit()),
        ["start"] => new ActStep(static play => play.Start()),
        ["away", var minutes] => Away(TimeSpan.FromMinutes(Minutes(minutes))),
        _ => PlayWords.Step(words) ?? throw new FormatException("no step is called that"),
    };

    /// <summary>Takes pictures at intervals while the next steps are done.</summary>
    private static ActStep Film(string name, int pictures, int ticksApart) => new(play => play.Film(name, pictures, ticksApart));

    /// <summary>Advances the system clock of the game. With a real window this does nothing, since its clock can't be changed.</summary>
    private static ActStep Away(TimeSpan time) => new(play => play.LetPass(time));

    /// <summary>Turns the wheel where the pointer is. A positive number brings the camera closer.</summary>
    private static ActStep Turn(double notches) => new(play =>
        play.View.Get<IHost>().Give(new InputEvent(InputEventKind.Wheel, Amount: new Vector2(0, (float)notches))));

    /// <summary>Types into the focused text field and presses Enter.</summary>
    private static ActStep Type(string text) => new(play =>
    {
        var host = play.View.Get<IHost>();
        foreach (var letter in text.EnumerateRunes()) host.Give(new InputEvent(InputEventKind.Text, Character: letter));
        host.Give(new InputEvent(InputEventKind.KeyDown, Key.Enter));
    });

    // Limited to ten years, since longer times could exceed the largest date.
    private static double Minutes(string word) =>
        Number(word) is >= 0 and <= 5_256_000 and var minutes ? minutes : throw new FormatException($"'{word}' is no time that anybody is away");
}
