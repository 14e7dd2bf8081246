namespace Quenvell.UI;

/// <summary>The sign on the button that Space and Enter press. It stands where the button, or the tile with its icon, has room for it.</summary>
public sealed class KeySign(Templates templates)
{
    /// <summary>Distance from the edge of the button.</summary>
    private static readonly Vector2 Margin = new(20, 2);

    /// <summary>Free space above and below the letters, as a part of the height of a line.</summary>
    private const float AboveLetters = 0.1f;

    /// <summary>Where the sign may stand in the button, the best place first: 0 is the left or upper edge, 1 the opposite one.</summary>
    private static readonly Vector2[] Places = [new(0, 0.5f), new(0.5f, 1), new(0, 1), new(0, 0), new(1, 0.5f)];

    private readonly List<Box> _taken = [];
    private Widget? _sign;

    /// <param name="button">Null if the keys press nothing.</param>
    public void Show(Button? button)
    {
        if (button is null)
        {
            _sign?.Active = false;
            return;
        }

        var face = button.Find("Tile") as Widget ?? button;
        if (_sign is null or { Destroyed: true }) _sign = (Widget)templates.Create("Interface/KeySign.xml", face);
        else if (_sign.Parent != face) face.Add(_sign);
        _taken.Clear();
        AddContent(face);
        _sign.Active = TryPlace(face);
    }

    /// <summary>Moves the sign to the first place where it covers nothing. Returns false if there is none.</summary>
    private bool TryPlace(Widget face)
    {
        var (size, seen) = (_sign!.Area.Size, face.ScreenBox);
        var scale = seen.Width / face.Area.Width;
        foreach (var place in Places)
        {
            var offset = Margin + place * (face.Area.Size - size - 2 * Margin);
            if (WayAround.IsTaken(_taken, new Box(seen.Position + offset * scale, size * scale))) continue;
            _sign.Offset = offset;
            return true;
        }

        return false;
    }

    private void AddContent(Widget part)
    {
        foreach (var child in part.Children)
        {
            if (child is not Widget { Active: true, Alpha: > 0 } widget || widget == _sign) continue;
            if (widget is Label { Text.Length: > 0 } label) _taken.Add(BoxOf(label));
            else if (widget is Image or Button or Gauge or TablePicture) _taken.Add(widget.ScreenBox);
            AddContent(widget);
        }
    }

    /// <summary>A text at the left takes the whole width, since a longer one may follow.</summary>
    private static Box BoxOf(Label label)
    {
        var text = label.TextOnScreen;
        text = text.Inset(text.Height * AboveLetters);
        return label.Align is TextAlign.TopLeft or TextAlign.Left or TextAlign.BottomLeft ? text with { Width = label.ScreenBox.Right - text.X } : text;
    }
}
