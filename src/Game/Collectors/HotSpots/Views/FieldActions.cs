namespace Quenvell.UI;

/// <summary>What a billboard offers for every field: a boost, a graviton, and upgrades.</summary>
public sealed class FieldActions : SceneComponent
{
    [Content] private readonly Button _boostButton = null!;
    [Content] private readonly Price _boostPrice = null!;
    [Content] private readonly Widget _boosted = null!;
    [Content] private readonly TimerText _boostLeft = null!;
    [Content] private readonly Button _openButton = null!;
    [Content] private readonly Button _upgradeButton = null!;

    private FieldBooster _booster = null!;
    private SignalBus _signalBus = null!;
    private HotSpotData? _field;

    public void Init(FieldBooster booster, SignalBus signalBus) => (_booster, _signalBus) = (booster, signalBus);

    public void Show(HotSpotData field)
    {
        _field = field;
        _boostLeft.Show(field.OwnerUID, CompletedActionTypeEnum.HotSpotBoostRealTimer);
        ShowPrice();
        Updated();
    }

    protected override void Created()
    {
        _boostButton.Clicked += () => _booster.Boost(_field!);
        _openButton.Clicked += OpenAutomation;
        _upgradeButton.Clicked += OpenUpgrades;
    }

    protected override void Updated()
    {
        if (_field is null) return;
        _boosted.Active = _field.AppliedBoosterIndex != 0;
        _boostButton.Active = !_boosted.Active;
        if (_boostButton.Interactable != _boostPrice.IsCovered) ShowPrice();
    }

    private void ShowPrice()
    {
        _boostPrice.Show(ResourceTypeEnum.Tachyon, FieldBooster.Tachyons);
        _boostButton.Interactable = _boostPrice.IsCovered;
    }

    private void OpenAutomation() => _signalBus.Fire(new AutomateStructureWindowSignal
    {
        WindowType = WindowTypeEnum.AutomateStructureWindow,
        State = true,
        HotSpotData = _field!,
        IsMagneticField = _field!.FieldType == HotSpotFieldTypeEnum.Magnetic,
    });

    private void OpenUpgrades()
    {
        if (_field!.FieldType == HotSpotFieldTypeEnum.Magnetic)
            _signalBus.Fire(new UpgradeMagneticFieldsWindowSignal { WindowType = WindowTypeEnum.UpgradeMagneticFieldWindow, State = true, HotSpotData = _field });
        else
            _signalBus.Fire(new GravityFieldsUpgradeWindowSignal { WindowType = WindowTypeEnum.GravityFieldsUpgradeWindow, State = true, HotSpotData = _field });
    }
}
