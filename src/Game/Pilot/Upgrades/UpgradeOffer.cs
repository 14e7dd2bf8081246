namespace Quenvell.UI;

/// <summary>What an <see cref="UpgradeRow"/> sells.</summary>
/// <param name="Find">Called whenever something may have changed.</param>
/// <param name="Buy">Buys the next level if the player can pay for it.</param>
public sealed record UpgradeOffer(Func<UpgradeState> Find, Action Buy)
{
    /// <summary>Formats the value of a level. The default is a number.</summary>
    public Func<float, string> Format { get; init; } = AsNumber;

    /// <summary>Description of the first level if it adds something new. It is shown until that level is bought.</summary>
    public string News { get; init; } = "";

    /// <summary>Whether a mission asks for this upgrade.</summary>
    public Func<bool> IsWanted { get; init; } = static () => false;

    /// <summary>Formats seconds as a duration, or 0 as "none".</summary>
    public static string AsTime(float seconds) => seconds > 0 ? TimeUtils.ToLength(MathF.Round(seconds)) : "none";

    /// <summary>Formats a number without binary rounding errors, which would turn 2.3 into 2.29.</summary>
    public static string AsNumber(float value) => NumberUtils.ToShortScale((double)(decimal)value);
}
