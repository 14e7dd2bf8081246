namespace Quenvell.UI;

/// <summary>
/// Presents a solved equation. A blackboard grows out of the structure, and chalk writes the formula. Then the board shows the law and what the player gains,
/// and finally sinks back.
/// </summary>
public sealed class SolvedEquation : WidgetComponent
{
    /// <summary>Seconds until the formula is written. Then the law takes effect.</summary>
    public const float SecondsToWrite = 1.7f;

    private const float SecondsToGrow = 0.45f, SecondsToFade = 0.4f;

    /// <summary>The blackboard starts and ends at the structure's own board: distance on the canvas, and size there.</summary>
    private const float WayToBoard = 230, SizeOfBoard = 0.2f;

    private const float LetterHeight = 100, Widest = 1080;

    [Content] private readonly Panel _board = null!;
    [Content] private readonly ChalkLine _formula = null!;
    [Content] private readonly Label _text = null!;
    [Content] private readonly Widget _meaning = null!;
    [Content] private readonly Label _law = null!;
    [Content] private readonly Label _gain = null!;

    [Service] private readonly GameTime _time = null!;
    [Service] private readonly WideView _view = null!;

    private double _start;
    private double _seconds;

    /// <param name="seconds">Seconds until the board has disappeared.</param>
    public void Show(EquationDescriptionSO equation, double seconds)
    {
        _text.Text = equation.Formula;
        _text.FontSize = LetterHeight;
        _law.Text = $"From now on, {equation.Law}";
        _gain.Text = $"Now {equation.Gain}";
        _start = _time.Elapsed;
        _seconds = seconds;
        Object.Active = true;
        Widget.RebuildNow();
        _text.FontSize *= MathF.Min(1, Widest / _text.TextSize.X);
        Updated();
    }

    protected override void Updated()
    {
        var age = (float)(_time.Elapsed - _start);
        var left = (float)(_start + _seconds - _time.Elapsed);
        if (left <= 0) Object.Active = false;
        Widget.Scale = new Vector3(_view.Scale);
        var grown = Ease.BackOut.At(Math.Clamp(age / SecondsToGrow, 0, 1));
        var sinks = Ease.CubicIn.At(Math.Clamp(1 - left / SecondsToFade, 0, 1));
        var there = grown * (1 - sinks);
        _board.Alpha = Math.Clamp(4 * there, 0, 1);
        _board.Scale = new Vector3(float.Lerp(SizeOfBoard, 1, there));
        _board.Position = new Vector3(0, WayToBoard * (1 - there), 0);
        _formula.Written = Math.Clamp((age - SecondsToGrow) / (SecondsToWrite - SecondsToGrow), 0, 1);
        _meaning.Alpha = Math.Clamp((age - SecondsToWrite) / SecondsToFade, 0, 1);
    }
}

/// <summary>Shows only the part of its content that is already written, from the left.</summary>
public sealed class ChalkLine : Widget
{
    public float Written { get; set; } = 1;

    protected override Box Opening => Area with { Width = Area.Width * Written };
}
