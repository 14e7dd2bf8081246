namespace Quenvell.UI;

/// <summary>Sells a graviton and a cosmic string for a field.</summary>
public sealed class AutomateStructureWindowController : SceneComponent, IOpenedBy<AutomateStructureWindowSignal>
{
    [Content] private readonly FieldPortrait _portrait = null!;
    [Content] private readonly Label _title = null!;
    [Content] private readonly ChoiceCard _graviton = null!;
    [Content] private readonly ChoiceCard _conveyorBelt = null!;

    [Service] private readonly FieldAutomation _automation = null!;
    [Service] private readonly FieldMission _mission = null!;
    [Service] private readonly GravitonManager _gravitons = null!;
    [Service] private readonly AutomationMediator _income = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private HotSpotData? _field;
    private bool _isForMission;

    public void Open(AutomateStructureWindowSignal signal)
    {
        _field = signal.HotSpotData;
        _isForMission = _mission.FindAt(_field).Helper;
        _portrait.Show(_field);
        _title.Text = _field.FieldType == HotSpotFieldTypeEnum.Magnetic ? "Gluon Field" : "Gravity Field";
        Show();
    }

    /// <summary>Other purchases can change the wallet while the window is open.</summary>
    protected override void Enabled() => _signalBus.Subscribe<UpdateResourceViewsSignal>(Show, WhileEnabled);

    private void Show()
    {
        var isGluon = _field!.FieldType == HotSpotFieldTypeEnum.Magnetic;
        var graviton = _gravitons.GetGravitonDataByParentGUID(_field.OwnerUID)
            ?? new GravitonData { ParentUID = _field.OwnerUID, ActiveLayer = _views.CurrentLayerType };
        Show(
            _graviton,
            StructureTypeEnum.Graviton,
            "Graviton",
            isGluon
                ? $"Gathers {TellCatch(graviton)} per meal. The first meal is included."
                : $"Gathers {TellCatch(graviton, perMinute: true)}. Fly past, and all of it comes to you.");
        Show(
            _conveyorBelt,
            StructureTypeEnum.ConveyorBelt,
            "Cosmic string",
            isGluon ? "Brings the field its supplies, and the catch home." : "Carries the catch home.");
    }

    /// <summary>What a graviton gathers here. It differs between fields, so that the player can choose the best one.</summary>
    private string TellCatch(GravitonData graviton, bool perMinute = false)
    {
        var gathered = CollectionUtils.MultiplyDictionaryValues(
            _income.EvaluateGravitonResources(graviton).ProductionResources, 1);
        if (!perMinute) return ResourceTexts.Tell(gathered);
        var beats = TimeUtils.SecondsInMinute / _gravitons.GetUpgradeValue(graviton, GravitonUpgradeTypeEnum.CollectionSpeed);
        return $"{ResourceTexts.Tell(CollectionUtils.MultiplyDictionaryValues(gathered, beats))} a minute";
    }

    private void Show(ChoiceCard card, StructureTypeEnum structure, string name, string note)
    {
        var isBuilt = _automation.IsBuilt(structure, _field!);
        var field = _field!;
        var isGraviton = structure == StructureTypeEnum.Graviton;
        card.Show(name, note, new Dictionary<ResourceTypeEnum, double>(), isBuilt ? [] : _automation.GetPrice(structure, field));
        card.ActionText = isBuilt ? "Upgrade" : "Build";
        card.Object.Find("NextStep")!.Active = _isForMission && _automation.CanBuild(structure, field);
        card.Chosen = isBuilt ? OpenGraviton : () => Build(structure);
        if (isBuilt && !isGraviton) card.SetState(GoalStateEnum.Done, "Built");
        else if (isBuilt || _automation.CanBuild(structure, field)) card.SetState(GoalStateEnum.Ready);
        else card.SetState(GoalStateEnum.Locked, _automation.IsUnlocked(structure) ? "Needs a graviton" : $"After \"{_automation.GetOpening(structure)}\"");
    }

    private void Build(StructureTypeEnum structure)
    {
        if (_automation.TryBuild(structure, _field!)) _signalBus.Fire<CloseAllWindowsSignal>();
    }

    private void OpenGraviton()
    {
        _signalBus.Fire<CloseAllWindowsSignal>();
        _signalBus.Fire(GravitonOpenWindowSignal.For(_gravitons.GetGravitonDataByParentGUID(_field!.OwnerUID)!));
    }
}
