namespace Quenvell.UI;

/// <summary>What a billboard offers for every field: a boost, a graviton, and upgrades.</summary>
public sealed class FieldActions : SceneComponent
{
    [Content] private readonly Button _boostButton = null!;
    [Content] private readonly Button _openButton = null!;
    [Content] private readonly Button _upgradeButton = null!;

    private FieldBooster _booster = null!;
    private ResourcesMediator _resources = null!;
    private SignalBus _signalBus = null!;
    private HotSpotData? _field;

    public void Init(FieldBooster booster, ResourcesMediator resources, SignalBus signalBus) =>
        (_booster, _resources, _signalBus) = (booster, resources, signalBus);

    public void Show(HotSpotData field)
    {
        _field = field;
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
        _boostButton.Active = _field.AppliedBoosterIndex == 0;
        _boostButton.Interactable = _resources.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Tachyon, 1);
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
