namespace Quenvell.UI;

internal static class RestingBar
{
    private const float Faint = 0.8f, StepPerTick = 0.02f;

    /// <summary>Makes a bar of the HUD faint while it has nothing to tell. Call this in each tick.</summary>
    public static void Rest(this Widget bar, bool hasNothingToTell) => bar.Alpha = bar.Alpha.Toward(hasNothingToTell ? Faint : 1, StepPerTick);
}
