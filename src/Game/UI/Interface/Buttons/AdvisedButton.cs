namespace Quenvell.UI;

internal static class AdvisedButton
{
    /// <summary>Makes the button green if a press would help the player now.</summary>
    /// <param name="otherwise">Style of the button if it wouldn't.</param>
    public static void Advise(this Styles styles, Button button, bool isAdvised, string otherwise = "button.violet")
    {
        var style = isAdvised ? "button.green" : otherwise;
        styles.Apply(button, style);
        styles.Apply(button.Find<Label>("Text"), style + ".text");
    }
}
