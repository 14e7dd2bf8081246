namespace Quenvell.UI;

/// <summary>Sells a graviton for a field, then the upgrades of this graviton and a cosmic string.</summary>
public sealed class AutomateStructureWindowController : WidgetComponent, IOpenedBy<AutomateStructureWindowSignal>
{
    /// <summary>Width of the window with two cards, and with the upgrades in place of the first.</summary>
    private const float Narrow = 670, Wide = 1274;

    [Content] private readonly FieldPortrait _portrait = null!;
    [Content] private readonly Label _title = null!;
    [Content] private readonly ChoiceCard _graviton = null!;
    [Content] private readonly ChoiceCard _conveyorBelt = null!;
    [Content] private readonly Widget _built = null!;
    [Content] private readonly GravitonUpgrades _upgrades = null!;

    [Service] private readonly FieldAutomation _automation = null!;
    [Service] private readonly GravitonManager _gravitons = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private HotSpotData _field = null!;

    public void Open(AutomateStructureWindowSignal signal)
    {
        _field = signal.HotSpotData;
        _portrait.FieldType = _field.FieldType;
        _title.Text = _field.FieldType == HotSpotFieldTypeEnum.Magnetic ? "Gluon Field" : "Gravity Field";
        var graviton = _gravitons.GetGravitonDataByParentGUID(_field.OwnerUID);
        _built.Active = graviton is not null;
        _graviton.Object.Active = graviton is null;
        Widget.Width = graviton is null ? Narrow : Wide;
        if (graviton is null) Show(_graviton, StructureTypeEnum.Graviton, "Graviton", "Captures particles around it on its own.");
        else _upgrades.Show(graviton);
        Show(_conveyorBelt, StructureTypeEnum.ConveyorBelt, "Cosmic string", "Carries the catch home.");
    }

    private void Show(ChoiceCard card, StructureTypeEnum structure, string name, string note)
    {
        var isBuilt = _automation.IsBuilt(structure, _field);
        var canBuild = _automation.CanBuild(structure, _field);
        card.Show(name, note, new Dictionary<ResourceTypeEnum, double>(), canBuild ? _automation.GetPrice(structure, _field) : []);
        card.Object.Find("Caption")!.Active = canBuild;
        card.Chosen = () => Build(structure);
        if (isBuilt) card.SetState(GoalStateEnum.Done, "Built");
        else if (canBuild) card.SetState(GoalStateEnum.Ready);
        else card.SetState(GoalStateEnum.Locked, _automation.IsUnlocked(structure) ? "Needs a graviton" : "Locked by quest");
    }

    private void Build(StructureTypeEnum structure)
    {
        if (_automation.TryBuild(structure, _field)) _signalBus.Fire<CloseAllWindowsSignal>();
    }
}
