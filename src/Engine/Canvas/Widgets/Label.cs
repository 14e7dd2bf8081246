namespace Corvamere.Engine;

/// <summary>
/// Text with markup: <c>&lt;b&gt; &lt;small&gt; &lt;color=#4BE59A&gt; &lt;color=green&gt; &lt;sup&gt; &lt;sub&gt; &lt;u&gt; &lt;link="id"&gt; &lt;br&gt;</c>.
/// For text from outside, such as a player's name, turn <see cref="Markup"/> off.
/// </summary>
public class Label : Widget
{
    [ThreadStatic]
    private static TextLayout? _measuring;

    private readonly TextLayout _layout = new();

    /// <summary>Raised with the id of a link in the text when the player presses that link.</summary>
    public event Action<string>? LinkClicked;

    public string Text { get; set => Set(ref field, value); } = "";

    /// <summary>The height from ascent to descent. Capitals take three fifths of this height.</summary>
    public float FontSize { get; set => Set(ref field, value); } = 20;

    public bool Bold { get; set => Set(ref field, value); }

    /// <summary>Whether lines may be broken between words.</summary>
    public bool Wraps { get; set => Set(ref field, value); }

    public bool Markup { get; set => Set(ref field, value); } = true;

    /// <summary>The least font size to which text may shrink if it is too long for its rectangle. At 0 it never shrinks.</summary>
    public float SmallestSize { get; set => Set(ref field, value); }

    public TextAlign Align { get; set; } = TextAlign.Left;

    public Gradient Colour { get; set; } = Palette.Text;

    public float Outline { get; set; }

    public Colour OutlineColour { get; set; } = Palette.Ink.WithAlpha(0.8f);

    /// <summary>The font size that is used, which is smaller than <see cref="FontSize"/> if the text had to shrink.</summary>
    public float SetSize => _layout.LineSize;

    public int TextLines => _layout.Lines;

    /// <summary>The size of the text in the current rectangle.</summary>
    public Vector2 TextSize => _layout.Size;

    /// <summary>The area of the text on the screen, in pixels. The label itself may be larger.</summary>
    public Box TextOnScreen
    {
        get
        {
            var box = ScreenBox;
            var size = TextSize * (box.Height / MathF.Max(1, Area.Height));
            return new Box(box.Position + (box.Size - size) * new Vector2((int)Align % 3, (int)Align / 3) / 2, size);
        }
    }

    private float LeastSize => Canvas?.LeastSize ?? 0;

    protected internal override bool TakesPresses => _layout.HasLinks;

    protected internal override void OnPointerUp(Vector2 point, bool isOver)
    {
        if (isOver && LinkAt(point) is { } link) LinkClicked?.Invoke(link);
    }

    protected override bool Contains(Vector2 point) => base.Contains(point) && (!_layout.HasLinks || LinkAt(point) is not null);

    protected override Vector2 Measure(float width)
    {
        // The label's own layout must not change before the label gets its new place.
        var layout = _measuring ??= new TextLayout();
        layout.Set(Text, Style(MathF.Max(FontSize, LeastSize)), width);
        return new Vector2(MathF.Ceiling(layout.Size.X), layout.Size.Y);
    }

    protected override void ArrangeChildren()
    {
        var (size, smallest) = (MathF.Max(FontSize, LeastSize), MathF.Max(SmallestSize, LeastSize));
        _layout.Set(Text, Style(size), Area.Width);
        while (size > smallest && SmallestSize > 0 && (_layout.Size.X > Area.Width + 0.5f || (Wraps && _layout.Size.Y > Area.Height)))
        {
            size = MathF.Max(smallest, size * 0.95f);
            _layout.Set(Text, Style(size), Area.Width);
        }

        if (_layout.HasLinks) CatchesPointer = true;
        base.ArrangeChildren();
    }

    protected override void Draw(Painter paint) => paint.Text(_layout, Area, Align, Colour, Outline, OutlineColour);

    /// <summary>Called when the screen has another size, which may change the least font size.</summary>
    internal void MeasureAnew() => Changed();

    private string? LinkAt(Vector2 point)
    {
        var foot = _layout.FootOfFirstLine(Area, Align);
        foreach (ref readonly var letter in _layout.Letters)
        {
            if (letter.Link is null) continue;
            var corner = new Vector2(
                _layout.Indent(letter.Line, Area.Width, Align) + letter.X, foot + letter.Line * _layout.LineSize * Fonts.LineStep - letter.Size);

            // The rectangle is larger than the letter, so that the spaces between words belong to the link too.
            if (new Box(corner, new Vector2(letter.Size, letter.Size * 1.3f)).Contains(point)) return letter.Link;
        }

        return null;
    }

    private TextStyle Style(float size) => new(size, Bold, Wraps, Markup);
}
