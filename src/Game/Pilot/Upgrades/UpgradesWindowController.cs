namespace Quenvell.UI;

public sealed class UpgradesWindowController : SceneComponent
{
    [Content] private readonly UpgradeRows _rows = null!;

    [Service] private readonly UpgradesManager _upgrades = null!;
    [Service] private readonly Styles _styles = null!;

    protected override void Created()
    {
        foreach (var row in _rows.Object.Children) _styles.Apply(row.Find<Image>("Icon"), $"upgrade.sign.{row.Name}");
        _rows.Show<UpgradeTypeEnum>(Offer);
    }

    private UpgradeOffer Offer(UpgradeTypeEnum type) => new(() => _upgrades.StateOf(type), () => _upgrades.Buy(type))
    {
        Format = type switch
        {
            UpgradeTypeEnum.OfflineTimeInMinutes => static minutes => UpgradeOffer.AsTime(minutes * TimeUtils.SecondsInMinute),
            UpgradeTypeEnum.FlyingSpeed or UpgradeTypeEnum.CollectRadius => value => AsShareOfFirst(value, type),
            _ => UpgradeOffer.AsNumber,
        },
    };

    /// <summary>Speeds and distances have no unit that players know, so they are compared with those at the start of the game.</summary>
    private string AsShareOfFirst(float value, UpgradeTypeEnum type) => $"{MathF.Round(100 * value / _upgrades.Levels(type).ValueAt(0))}%";
}
