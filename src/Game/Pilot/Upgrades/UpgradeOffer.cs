namespace Quenvell.UI;

/// <summary>What an <see cref="UpgradeRow"/> sells.</summary>
/// <param name="Find">Called whenever something may have changed.</param>
/// <param name="Buy">Buys the next level if the player can pay for it.</param>
/// <param name="Describe">Describes the level after the given one.</param>
public sealed record UpgradeOffer(Func<UpgradeState> Find, Action Buy, Func<int, string> Describe)
{
    /// <summary>Sells an upgrade whose values are plain numbers.</summary>
    /// <param name="begin">Begins the description, such as "Increase your".</param>
    /// <param name="breaks">Whether the values are on a line of their own.</param>
    public static UpgradeOffer For<TUpgrade>(string begin, TUpgrade upgrade, Func<UpgradeState> find, Action buy, bool breaks = false)
        where TUpgrade : struct, Enum
    {
        var name = $"{begin} {StringUtils.ToReadableFormatWithSpaces($"{upgrade}")}";
        return new UpgradeOffer(find, buy, level => Tell(name, Number(level), Number(level + 1), breaks));

        string Number(int level) => NumberUtils.ToShortScale((double)(decimal)find().Levels.ValueAt(level)); // Rounded, so that 2.3 doesn't become 2.29.
    }

    public static string Tell(string begin, string now, string next, bool breaks = false) =>
        $"{begin}{(breaks ? "<br>" : " ")}from <color=#FF8D5F>{now}</color> to <color=#00FF00>{next}</color>";
}
