namespace Quenvell.UI;

internal static class AdvisedButton
{
    /// <summary>Makes the button green if a press would help the player now, otherwise violet.</summary>
    public static void Advise(this Styles styles, Button button, bool isAdvised) => Dress(styles, button, isAdvised ? "button.green" : "button.violet");

    /// <summary>Makes the button green if a press would help the player now, otherwise dim, for a button that then only opens something to read.</summary>
    public static void AdviseOrDim(this Styles styles, Button button, bool isAdvised) => Dress(styles, button, isAdvised ? "button.green" : "button.quiet");

    private static void Dress(Styles styles, Button button, string look)
    {
        styles.Apply(button, look);
        styles.Apply(button.Find<Label>("Text"), look + ".text");
    }
}
