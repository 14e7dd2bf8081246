/*
 * Gives each treasure size its name, sign, button style and tint, so that tiles and counters of
 * one size share a sign. A size without a case counts as large.
 */
namespace Quenvell.MemoryGame.UI;

internal sealed record TreasureLook(string Name, string Sign, string Style, Gradient Tint)
{
    public static TreasureLook Of(TreasureGameRewardType size) => size switch
    {
        TreasureGameRewardType.Small => new("Small", "box", "button.blue", Palette.Cyan),
        TreasureGameRewardType.Medium => new("Medium", "gift", "button.green", Palette.Green),
        _ => new("Large", "crown", "button.gold", Palette.Gold),
    };
}
