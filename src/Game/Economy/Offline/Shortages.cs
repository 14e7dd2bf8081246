namespace Quenvell.Game;

/// <summary>Says how long it takes until the player has enough of a resource, as things are now.</summary>
internal static class Shortages
{
    /// <summary>Whether the resource drifts everywhere, so that the player can bring it home themselves.</summary>
    public static bool CanCatch(ResourceTypeEnum resource) => resource is ResourceTypeEnum.Quark or ResourceTypeEnum.Electron;

    /// <param name="rate">Income per second, after costs.</param>
    public static string TellTime(double missing, double rate) => rate switch
    {
        < 0 => "<color=#FF8698>Warning:</color>  negative resource income!",
        > 0 => $"Requirement will be fulfilled in {TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(int.CreateSaturating(missing / rate))}",
        _ => "Nothing brings it in by itself yet",
    };
}
