namespace Quenvell.Game;

/// <summary>Tells who lacks a resource how long it takes until he has enough, as things are now.</summary>
internal static class Shortages
{
    /// <summary>It drifts everywhere, and the player brings it home himself.</summary>
    public static bool CanCatch(ResourceTypeEnum resource) => resource is ResourceTypeEnum.Quark or ResourceTypeEnum.Electron;

    /// <param name="missing">How much of it.</param>
    /// <param name="rate">What comes in each second, after costs.</param>
    public static string TellTime(double missing, double rate) => rate switch
    {
        < 0 => "<color=#FF8698>Warning:</color>  negative resource income!",
        > 0 => $"Requirement will be fulfilled in {TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(int.CreateSaturating(missing / rate))}",
        _ => "Nothing brings it in by itself yet",
    };
}
