namespace Quenvell.UI;

/// <summary>Writes an integer into its label, but only if the number has changed.</summary>
public sealed class NumberText : WidgetComponent<Label>
{
    private int? _shown;

    public void Show(int number)
    {
        if (number == _shown) return;
        _shown = number;
        Widget.Text = $"{number}";
    }
}
