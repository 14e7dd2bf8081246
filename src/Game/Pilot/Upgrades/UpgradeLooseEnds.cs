/*
 * Supplies one loose end about upgrade levels, whose hint is a lambda, so that TellNearlyDone runs
 * when the text is requested and not when the list is made.
 */
namespace Quenvell.Game;

internal sealed class UpgradeLooseEnds(UpgradesManager upgrades, NextUpgrade nextUpgrade) : ILooseEndSource
{
    public IEnumerable<LooseEnd> MakeLooseEnds() =>
    [
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForSuit, "Outgrow the suit",
            () => $"Every upgrade has a last level. The nearest: {nextUpgrade.TellNearlyDone()}.",
            "You have seen every last level. The suit is proud.", "rocket", upgrades.CountLevels)
        {
            Window = WindowTypeEnum.UpgradesWindow,
        },
    ];
}
