namespace Quenvell.UI;

public sealed class UpgradesWindowController : SceneComponent
{
    [Content] private readonly UpgradeRows _rows = null!;

    private UpgradesManager _upgradesManager = null!;

    public void Init(UpgradesManager upgradesManager) => _upgradesManager = upgradesManager;

    protected override void Created() => _rows.Show<UpgradeTypeEnum>(type => new UpgradeOffer(
        _upgradesManager.Levels(type),
        () => _upgradesManager.GetUpgradeLevel(type),
        _upgradesManager.Levels(type).QuarkCostAfter,
        () => _upgradesManager.Buy(type))
    {
        Format = type == UpgradeTypeEnum.OfflineTimeInMinutes
            ? static minutes => UpgradeOffer.AsTime(minutes * TimeUtils.SecondsInMinute)
            : UpgradeOffer.AsNumber,
    });
}
