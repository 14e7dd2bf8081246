namespace Quenvell.UI;

internal static class AdvisedButton
{
    /// <summary>Makes the button green if a press would help the player now, otherwise violet.</summary>
    public static void Advise(this Styles styles, Button button, bool isAdvised)
    {
        var look = isAdvised ? "button.green" : "button.violet";
        styles.Apply(button, look);
        styles.Apply(button.Find<Label>("Text"), look + ".text");
    }
}
