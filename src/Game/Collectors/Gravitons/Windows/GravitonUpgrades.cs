namespace Quenvell.UI;

/// <summary>Sells the upgrades of a graviton, in its own window and in that of its field.</summary>
public sealed class GravitonUpgrades : SceneComponent
{
    [Service] private readonly GravitonManager _gravitons = null!;

    public void Show(GravitonData graviton) => Object.Get<UpgradeRows>()!.Show<GravitonUpgradeTypeEnum>(upgrade => UpgradeOffer.For(
        "Increase Graviton", upgrade, () => _gravitons.StateOf(graviton, upgrade), () => _gravitons.Buy(graviton, upgrade),
        breaks: upgrade == GravitonUpgradeTypeEnum.Radius));
}
