using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class FieldAutomationTest : IDisposable
{
    private readonly ShownInterface _interface = new(BegunStory.Nothing);
    private readonly HotSpotData _field;

    public FieldAutomationTest() => _field = Game.Get<GenericFieldsManager>().GetHotSpotWithNeighbours(default, LayerTypeEnum.QGP)[0];

    private PlayedGame Game => _interface.Game;

    private FieldAutomation Automation => Game.Get<FieldAutomation>();

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void A_field_gets_its_graviton_and_then_its_string_for_what_the_cards_say()
    {
        Open();
        Assert.Equal(("Locked by quest", "Locked by quest"), (Locked("Graviton"), Locked("ConveyorBelt")));

        Complete(MissionIDTypeEnum.Quest003Mission01);
        Complete(MissionIDTypeEnum.Quest006Mission03);
        Open();
        Assert.Equal((null, "Needs a graviton"), (Locked("Graviton"), Locked("ConveyorBelt")));
        Assert.False(Button("Graviton").Interactable);

        PayFor(StructureTypeEnum.Graviton);
        _interface.Press(Button("Graviton"));
        Game.Tick(20);
        Assert.False(_interface.IsOpen(WindowTypeEnum.AutomateStructureWindow));
        Assert.Equal((0, 0, 1), (Game.Owned(Quark), Game.Owned(Nucleon), Game.Get<GravitonManager>().GravitonDataList.Count));

        PayFor(StructureTypeEnum.ConveyorBelt);
        Open();
        _interface.Press(Button("ConveyorBelt"));
        Game.Tick(20);
        Open();
        Assert.Equal((0, "Built"), (Game.Owned(Hydrogen), Locked("ConveyorBelt")));

        // The upgrades of the graviton have taken the place of its price.
        Game.Pay(Quark, 70);
        Game.Tick();
        Assert.Equal((false, true), (Card("Graviton").ActiveInTree, Card("StorageCapacity").ActiveInTree));
        _interface.Press(Card("StorageCapacity").Find<Button>("CreateButton"));
        Assert.Equal((0, 1), (Game.Owned(Quark), Game.Get<GravitonManager>().GravitonDataList[0].CurrentStorageCapacityLevel));
    }

    [Fact]
    public void The_same_helper_is_not_paid_for_twice()
    {
        Complete(MissionIDTypeEnum.Quest003Mission01);
        PayFor(StructureTypeEnum.Graviton);
        PayFor(StructureTypeEnum.Graviton);
        var quarks = Game.Owned(Quark);
        Game.Do(() =>
            Assert.Equal((true, false), (Automation.TryBuild(StructureTypeEnum.Graviton, _field), Automation.TryBuild(StructureTypeEnum.Graviton, _field))));
        Assert.Equal((quarks / 2, 1), (Game.Owned(Quark), Game.Get<GravitonManager>().GravitonDataList.Count));
    }

    [Fact]
    public void A_graviton_sells_levels_that_cost_more_the_farther_out_it_stands()
    {
        Game.Fire(new StructureCreationSignal
        {
            StructureGroupType = StructureGroupTypeEnum.Graviton,
            WorldPosition = new Vector3(5390, 0, 0),
            ParentUID = "far",
        });
        var graviton = Game.Get<GravitonManager>().GravitonDataList[0];
        Game.Pay(Quark, 465);
        _interface.Signal(GravitonOpenWindowSignal.For(graviton));

        // Halfway to the border, the first level costs 7.75 times its 60 quarks.
        _interface.Press(_interface.Find<SceneObject>(WindowTypeEnum.GravitonDetailsWindow, "Radius").Find<Button>("CreateButton"));
        Assert.Equal((1, 0), (graviton.CurrentRadiusLevel, Game.Owned(Quark)));
    }

    private void Complete(MissionIDTypeEnum mission) => Game.Get<QuestMediator>().GetMissionByType(mission)!.IsCompleted = true;

    private void Open() => _interface.Signal(new AutomateStructureWindowSignal { HotSpotData = _field });

    private SceneObject Card(string name) => _interface.Find<SceneObject>(WindowTypeEnum.AutomateStructureWindow, name);

    private Button Button(string name) => Card(name).Find<Button>("Button");

    private string? Locked(string name) => Card(name).Find("Instead")!.Active ? Card(name).Find<Label>("InsteadText").Text : null;

    private void PayFor(StructureTypeEnum structure)
    {
        Game.Pay(Automation.GetPrice(structure, _field));
        Game.Tick();
    }
}
