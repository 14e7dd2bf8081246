namespace Corvamere.Engine;

internal static class RaylibPan
{
    /// <summary>The library's pan runs from 1 (left) to 0 (right).</summary>
    public static float Of(AudioLevels levels) => (1 - levels.Pan) / 2;
}
