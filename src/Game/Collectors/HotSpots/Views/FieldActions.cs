namespace Quenvell.UI;

/// <summary>The buttons on the billboard of every field: boost, helpers and upgrades. Helpers come with the first graviton that can be built.</summary>
public sealed class FieldActions : SceneComponent
{
    /// <summary>For the name of a button behind which the player can't pay for anything yet.</summary>
    private const float Faint = 0.45f;

    [Content] private readonly Button _boostButton = null!;
    [Content] private readonly Price _boostPrice = null!;
    [Content] private readonly Widget _boosted = null!;
    [Content] private readonly TimerText _boostLeft = null!;
    [Content] private readonly Button _openButton = null!;
    [Content] private readonly Image _openIcon = null!;
    [Content] private readonly Label _openText = null!;
    [Content] private readonly Button _upgradeButton = null!;
    [Content] private readonly Image _upgradeIcon = null!;
    [Content] private readonly Label _upgradeText = null!;
    [Content] private readonly Widget _gravitonStep = null!;
    [Content] private readonly Widget _gravitonMark = null!;
    [Content] private readonly Widget _upgradeStep = null!;
    [Content] private readonly Widget _upgradeMark = null!;

    [Service] private readonly FieldBooster _booster = null!;
    [Service] private readonly FieldMission _mission = null!;
    [Service] private readonly FieldBargains _bargains = null!;
    [Service] private readonly FieldAutomation _automation = null!;
    [Service] private readonly GravitonManager _gravitons = null!;
    [Service] private readonly StoryMilestones _milestones = null!;
    [Service] private readonly Styles _styles = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private HotSpotData? _field;
    private bool _isForGraviton;

    /// <summary>
    /// Whether the player can pay gems to end a wait. Faster fields cost tachyons. They are offered only after the med pod, since the first numbers and
    /// equations need the few tachyons.
    /// </summary>
    public bool CanHurry => _milestones.HasLearnedToAutomate;

    public void Show(HotSpotData field)
    {
        _field = field;
        _boostLeft.Show(field.OwnerUID, CompletedActionTypeEnum.HotSpotBoostRealTimer);
        ShowPrice();
        ShowMarks(field);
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
        _boostButton.Active = !_boosted.Active && _milestones.KnowsAtoms;
        if (_boostButton.Interactable != _boostPrice.IsCovered) ShowPrice();
        if (_time.IsLookDue()) ShowMarks(_field);
    }

    private void ShowPrice()
    {
        _boostPrice.Show(ResourceTypeEnum.Tachyon, FieldBooster.Tachyons);
        _boostButton.Interactable = _boostPrice.IsCovered;
    }

    /// <summary>
    /// Names the helper button after the next helper to build, or after the graviton that the player is led to improve. Marks one of the two buttons if the
    /// guide means it, or if it offers a bargain.
    /// </summary>
    private void ShowMarks(HotSpotData field)
    {
        _openButton.Active = _automation.IsUnlocked(StructureTypeEnum.Graviton) || _automation.IsBuilt(StructureTypeEnum.Graviton, field);
        _isForGraviton = _mission.IsForGraviton(field);
        var next = !_automation.IsBuilt(StructureTypeEnum.Graviton, field) ? StructureTypeEnum.Graviton
            : _automation.CanBuild(StructureTypeEnum.ConveyorBelt, field) ? StructureTypeEnum.ConveyorBelt
            : StructureTypeEnum.None;
        (_openText.Text, _openIcon.Sprite) = _isForGraviton || next == StructureTypeEnum.Graviton ? ("Graviton", new NamedSprite("magnet"))
            : next == StructureTypeEnum.ConveyorBelt ? ("String", new NamedSprite("string"))
            : ("Helpers", new NamedSprite("gear"));
        (_gravitonStep.Active, _upgradeStep.Active) = _isForGraviton ? (true, false) : _mission.FindAt(field);
        Dress(_openButton, _openIcon, _openText, _gravitonStep.Active, next == StructureTypeEnum.None || _automation.CanPay(next, field));
        Dress(_upgradeButton, _upgradeIcon, _upgradeText, _upgradeStep.Active, _bargains.CanImprove(field));
        var isAsked = _gravitonStep.Active || _upgradeStep.Active;
        _gravitonMark.Active = !isAsked && _bargains.IsGravitonOne(field);
        _upgradeMark.Active = !isAsked && !_gravitonMark.Active && _bargains.IsFieldOne(field);
    }

    private void Dress(Button button, Image icon, Label text, bool isAsked, bool canPay)
    {
        _styles.Apply(button, isAsked ? "button.action.wanted" : canPay ? "button.action" : "button.action.later");
        icon.Alpha = text.Alpha = isAsked || canPay ? 1 : Faint;
    }

    private void OpenAutomation()
    {
        if (_isForGraviton && _gravitons.GetGravitonDataByParentGUID(_field!.OwnerUID) is { } graviton)
            _signalBus.Fire(GravitonOpenWindowSignal.For(graviton));
        else
            _signalBus.Fire(new AutomateStructureWindowSignal { HotSpotData = _field! });
    }

    private void OpenUpgrades()
    {
        if (_field!.FieldType == HotSpotFieldTypeEnum.Magnetic) _signalBus.Fire(new UpgradeMagneticFieldsWindowSignal { HotSpotData = _field });
        else _signalBus.Fire(new GravityFieldsUpgradeWindowSignal { HotSpotData = _field });
    }
}
