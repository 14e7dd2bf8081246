namespace Quenvell.UI;

/// <summary>The buttons on the card of every field: boost, automation and upgrades.</summary>
public sealed class FieldActions : SceneComponent
{
    [Content] private readonly Button _boostButton = null!;
    [Content] private readonly Price _boostPrice = null!;
    [Content] private readonly Button _openButton = null!;
    [Content] private readonly Button _upgradeButton = null!;

    [Service] private readonly FieldBooster _booster = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private HotSpotData? _field;

    public void Show(HotSpotData field)
    {
        _field = field;
        ShowPrice();
        Updated();
    }

    protected override void Created()
    {
        _boostButton.Clicked += () => _booster.Boost(_field!);
        _openButton.Clicked += () => _signalBus.Fire(new AutomateStructureWindowSignal { HotSpotData = _field! });
        _upgradeButton.Clicked += OpenUpgrades;
    }

    protected override void Updated()
    {
        if (_field is null) return;
        _boostButton.Active = _field.AppliedBoosterIndex == 0;
        if (_boostButton.Interactable != _boostPrice.IsCovered) ShowPrice();
    }

    private void ShowPrice()
    {
        _boostPrice.Show(ResourceTypeEnum.Tachyon, FieldBooster.Tachyons);
        _boostButton.Interactable = _boostPrice.IsCovered;
    }

    private void OpenUpgrades()
    {
        if (_field!.FieldType == HotSpotFieldTypeEnum.Magnetic) _signalBus.Fire(new UpgradeMagneticFieldsWindowSignal { HotSpotData = _field });
        else _signalBus.Fire(new GravityFieldsUpgradeWindowSignal { HotSpotData = _field });
    }
}
