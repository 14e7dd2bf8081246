using System.Text;

namespace Corvamere.Engine;

/// <summary>A line of text that the player can edit.</summary>
public class TextField : Panel
{
    private const float Side = 14;

    /// <summary>Distance between the caret and the placeholder.</summary>
    private const float Gap = 6;

    private readonly TextLayout _layout = new();
    private int _caret;

    public event Action<string>? Submitted;

    public string Text
    {
        get;
        set
        {
            field = value.Length > Limit ? value[..Limit] : value;
            _caret = Math.Min(_caret, field.Length);
        }
    } = "";

    /// <summary>Shown while there is no text.</summary>
    public string Placeholder { get; set; } = "";

    public int Limit { get; set; } = 200;

    public float FontSize { get; set; } = 20;

    /// <summary>Whether the field receives what is typed.</summary>
    public bool IsFocused { get; internal set; }

    protected internal override bool TakesPresses => true;

    protected internal override void OnPointerDown(Vector2 point)
    {
        _caret = Text.Length;
        while (_caret > 0 && Side + WidthTo(_caret) - Scrolled() > point.X + FontSize / 4) _caret--;
    }

    /// <summary>Inserts text at the caret.</summary>
    public void Type(string text)
    {
        if (!Interactable) return;
        var clean = new StringBuilder();
        foreach (var letter in text)
        {
            if (!char.IsControl(letter) && !char.IsSurrogate(letter)) clean.Append(letter);
        }

        var length = Math.Min(clean.Length, Limit - Text.Length);
        if (length <= 0) return;
        var caret = _caret + length;
        Text = Text.Insert(_caret, clean.ToString(0, length));
        _caret = caret;
    }

    internal void Press(Key key)
    {
        if (!Interactable) return;
        switch (key)
        {
            case Key.Left: _caret = Math.Max(0, _caret - 1); break;
            case Key.Right: _caret = Math.Min(Text.Length, _caret + 1); break;
            case Key.Home: _caret = 0; break;
            case Key.End: _caret = Text.Length; break;
            case Key.Backspace when _caret > 0: Text = Text.Remove(--_caret, 1); break;
            case Key.Delete when _caret < Text.Length: Text = Text.Remove(_caret, 1); break;
            case Key.Enter: Submitted?.Invoke(Text); break;
        }
    }

    protected internal override void ActiveChanged()
    {
        base.ActiveChanged();
        if (!ActiveInTree) IsFocused = false;
    }

    protected override void Draw(Painter paint)
    {
        var surface = Surface;
        if (IsFocused) (surface.Edge, surface.Border) = (Palette.Cyan, MathF.Max(surface.Border, 1.6f));
        paint.Surface(Area, surface);
        var before = paint.State;
        paint.Cut(Area.Inset(4));
        var isEmpty = Text.Length == 0;
        _layout.Set(isEmpty ? Placeholder : Text, new TextStyle(FontSize, HasMarkup: false));
        paint.Text(_layout, Area with { X = Side - Scrolled() + (isEmpty ? Gap : 0) }, TextAlign.Left, isEmpty ? Palette.Muted.WithAlpha(0.7f) : Palette.Text);
        if (IsFocused && Interactable && paint.Time % 1 < 0.5f)
            paint.Fill(new Box(Side + WidthTo(_caret) - Scrolled(), (Area.Height - FontSize) / 2, 2, FontSize), 1, Palette.Cyan);
        paint.State = before;
    }

    private float WidthTo(int letter)
    {
        var width = 0f;
        for (var i = 0; i < letter; i++) width += Fonts.Advance(Text[i], bold: false) * FontSize;
        return width;
    }

    /// <summary>Distance by which long text moves to the left, so that the caret stays visible.</summary>
    private float Scrolled() => MathF.Max(0, WidthTo(_caret) - (Area.Width - 2 * Side));
}
