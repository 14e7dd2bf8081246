namespace Quenvell.UI;

/// <summary>Writes a whole number into its label, and takes no trouble as long as that stays the same.</summary>
public sealed class NumberText : SceneComponent
{
    private int? _shown;

    /// <summary>What stands behind the number.</summary>
    public string Unit { get; set; } = "";

    public void Show(int number)
    {
        if (number == _shown) return;
        _shown = number;
        ((Label)Object).Text = $"{number}{Unit}";
    }
}
