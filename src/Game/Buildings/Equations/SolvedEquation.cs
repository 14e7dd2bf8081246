namespace Quenvell.UI;

/// <summary>
/// What has just been solved: chalk writes it large over the board, what it means and what it allows follows below, and it sinks into its line.
/// </summary>
public sealed class SolvedEquation : SceneComponent
{
    /// <summary>Until the chalk rests.</summary>
    public const float SecondsToWrite = 1.3f;

    private const float SecondsToFade = 0.4f;

    /// <summary>Down to where its line is on the board, and as small.</summary>
    private const float WayToLine = 130, LineSize = 0.35f;

    /// <summary>So much room is between what the HUD has on both sides.</summary>
    private const float Widest = 780;

    [Content] private readonly ChalkLine _formula = null!;
    [Content] private readonly Label _text = null!;
    [Content] private readonly Label _meaning = null!;
    [Content] private readonly Label _gain = null!;
    [Content] private readonly Widget _plate = null!;

    private GameTime _time = null!;
    private double _start;
    private double _seconds;

    public void Init(GameTime time) => _time = time;

    /// <param name="equation">Only the first sentence of its description is told: there is no time for more.</param>
    /// <param name="gain">What the player has of it, if anything.</param>
    /// <param name="seconds">Until it is gone.</param>
    public void Show(EquationDescriptionSO equation, string? gain, double seconds)
    {
        (_text.Text, _meaning.Text) = (equation.Formula, equation.Description[..(equation.Description.IndexOf('.') + 1)]);
        _gain.Text = $"Now {gain}";
        _gain.Active = gain is not null;
        (_start, _seconds) = (_time.Elapsed, seconds);
        Object.Active = true;
        Updated();
    }

    protected override void Updated()
    {
        var (age, left) = ((float)(_time.Elapsed - _start), (float)(_start + _seconds - _time.Elapsed));
        if (left <= 0) Object.Active = false;
        var sinks = Ease.CubicIn.At(Math.Clamp(1 - left / SecondsToFade, 0, 1));
        _formula.Written = Math.Clamp(age / SecondsToWrite, 0, 1);
        var size = MathF.Min(1, Widest / _formula.Area.Width) * float.Lerp(1, LineSize, sinks);
        (_formula.Alpha, _formula.Scale, _formula.Position) = (1 - sinks, new Vector3(size), new Vector3(0, WayToLine * sinks, 0));
        _plate.Alpha = Math.Clamp((age - SecondsToWrite) / SecondsToFade, 0, 1) * (1 - sinks);
    }
}

/// <summary>Shows what it holds from the left, as far as it is written.</summary>
public sealed class ChalkLine : Widget
{
    public float Written { get; set; } = 1;

    protected override Box Opening => Area with { Width = Area.Width * Written };
}
