namespace Quenvell.UI;

/// <summary>What an <see cref="UpgradeRow"/> sells. It asks anew whenever something may have changed.</summary>
/// <param name="Levels">All levels and their prices.</param>
/// <param name="Level">The level that is owned.</param>
/// <param name="QuarkCost">The price of the level after the given one, which for some upgrades depends on the place.</param>
/// <param name="Buy">Buys the next level, if that can be paid.</param>
public sealed record UpgradeOffer(IUpgradeLevels Levels, Func<int> Level, Func<int, int> QuarkCost, Action Buy)
{
    /// <summary>How the worth of a level is written, if not as a number.</summary>
    public Func<float, string> Format { get; init; } = AsNumber;

    /// <summary>Said of the first level that brings something new, while nothing of it is owned.</summary>
    public string News { get; init; } = "";

    /// <summary>A mission asks for it.</summary>
    public Func<bool> IsWanted { get; init; } = static () => false;

    /// <summary>For what takes time. Without any there is nothing yet.</summary>
    public static string AsTime(float seconds) => seconds > 0 ? TimeUtils.ToLength(MathF.Round(seconds)) : "none";

    /// <summary>As the decimal it was written as: in binary 2.3 is a little less, and would be cut to 2.29.</summary>
    public static string AsNumber(float value) => NumberUtils.ToShortScale((double)(decimal)value);
}
