namespace Corvamere.Engine;

/// <summary>How widgets move by themselves.</summary>
internal static class Eases
{
    public static readonly Func<float, float> Linear = static t => t;

    public static readonly Func<float, float> CubicOut = static t => 1 - (1 - t) * (1 - t) * (1 - t);

    /// <summary>Goes a little beyond its goal and comes back.</summary>
    public static readonly Func<float, float> BackOut = static t =>
    {
        const float over = 1.2f;
        var left = t - 1;
        return 1 + left * left * ((over + 1) * left + over);
    };
}
