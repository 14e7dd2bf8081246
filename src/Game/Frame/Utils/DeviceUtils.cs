namespace Quenvell.Utils;

/// <summary>Chooses the layout for a screen.</summary>
public static class DeviceUtils
{
    private const float LongestTablet = 2;
    private const float SmallestTabletInInches = 7;

    public static float DeviceDiagonalSizeInInches(ScreenInfo screen) => screen.Size.Length() / screen.DotsPerInch;

    /// <summary>A screen counts as a tablet if it is neither small nor long.</summary>
    public static DeviceType GetDeviceType(ScreenInfo screen)
    {
        var sides = (float)Math.Max(screen.Width, screen.Height) / Math.Min(screen.Width, screen.Height);
        return sides < LongestTablet && DeviceDiagonalSizeInInches(screen) > SmallestTabletInInches ? DeviceType.Tablet : DeviceType.Phone;
    }
}
