namespace Quenvell.UI;

/// <summary>The medal of an achievement. It is dark until the player has earned it.</summary>
public sealed class Achievement : WidgetComponent<Panel>
{
    [Content] private readonly Panel _medal = null!;
    [Content] private readonly Image _picture = null!;
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _day = null!;

    /// <param name="day">The day on which the player has earned it, or empty.</param>
    public void Show(string name, string day)
    {
        _name.Text = name;
        _day.Text = day;
        if (day.Length == 0) return;
        _picture.Tint = Colour.White;
        _medal.Edge = Palette.Gold;
        _medal.Glow = Palette.Gold.WithAlpha(0.35f);
    }
}
