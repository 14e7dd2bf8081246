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
        Format = type switch
        {
            UpgradeTypeEnum.OfflineTimeInMinutes => static minutes => UpgradeOffer.AsTime(minutes * TimeUtils.SecondsInMinute),
            UpgradeTypeEnum.FlyingSpeed or UpgradeTypeEnum.CollectRadius => value => AsShareOfFirst(value, type),
            _ => UpgradeOffer.AsNumber,
        },
    });

    /// <summary>Speeds and distances have no unit that players know, so they are compared with those at the start of the game.</summary>
    private string AsShareOfFirst(float value, UpgradeTypeEnum type) => $"{MathF.Round(100 * value / _upgradesManager.Levels(type).ValueAt(0))}%";
}
