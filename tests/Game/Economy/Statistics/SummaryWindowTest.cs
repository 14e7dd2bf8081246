namespace Quenvell.Tests;

public sealed class SummaryWindowTest : IDisposable
{
    private readonly ShownInterface _interface = new(new TestBindings(static bind =>
        bind.Given<IProducers>(new Mills(new Mill("mill", 1, ResourceTypeEnum.Hydrogen, 5)))));

    private List<Section> Sections =>
        [.. _interface.Find<ScrollView>(WindowTypeEnum.SummaryWindow, "Sections").Find<ItemList>("Rows").Rows.Select(static row => row.Get<Section>()!)];

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void Shows_each_income_once_and_leads_to_the_epochs_at_every_opening()
    {
        _interface.Game.Pay(ResourceTypeEnum.Hydrogen, 1_000_000);
        var asked = _interface.Game.Listen<GameProgressSceneSignal>();
        for (var opening = 1; opening <= 2; opening++)
        {
            _interface.Open(WindowTypeEnum.SummaryWindow);
            var sections = Sections.Where(static section => section.Rows.Count > 0).ToList();
            Assert.Equal([2, 2], sections.Select(static section => section.Rows.Count));
            Assert.Equal(
                [("+1/s", ""), ("0/s", "uses 5/s")],
                sections[^1].Rows.Rows.Select(static row => (row.Find<Label>("Online").Text, row.Find<Label>("OnlineUse").Text)));
            Assert.Equal(["+1/s", "−5/s"], sections[0].Rows.Rows.Select(static row => row.Find<Label>("Online").Text)); // The difference of both.
            _interface.Press(_interface.Find<Button>(WindowTypeEnum.SummaryWindow, "TravelButton"));
            Assert.Equal(opening, asked.Count(static signal => signal.State));
            _interface.Game.Fire(new GameProgressSceneSignal { State = false });
            _interface.Game.Play(5);
        }
    }

    [Fact]
    public void The_sum_tells_what_gluon_fields_leave_of_the_quarks()
    {
        using var shown = new ShownInterface();
        var game = shown.Game;
        var field = game.FindField(HotSpotFieldTypeEnum.Magnetic);
        game.Pay(ResourceTypeEnum.Quark, 10_000);
        game.Fire(new ChangeTileSignal { TilePosition = field.TilePosition });
        game.Automate(field);
        shown.Open(WindowTypeEnum.SummaryWindow);
        var sum = shown.Find<ScrollView>(WindowTypeEnum.SummaryWindow, "Sections").Find<ItemList>("Rows").Rows.First().Get<Section>()!;
        Assert.Equal(["+10/min", "−10/min"], sum.Rows.Rows.Select(static row => row.Find<Label>("Online").Text));
    }

    [Fact]
    public void Gravitons_without_a_string_say_what_they_hold_in_place_of_an_income()
    {
        var field = _interface.Game.Get<GenericFieldsManager>().GetHotSpotWithNeighbours(default, LayerTypeEnum.QGP)[0];
        foreach (var (structure, told, rows) in new[]
        {
            (StructureTypeEnum.Graviton, "Your graviton holds <color=#00D062>7</color> particles. A cosmic string will bring them home.", 0),
            (StructureTypeEnum.ConveyorBelt, "", 1),
        })
        {
            _interface.Game.Do(() => _interface.Game.Get<FieldAutomation>().Place(structure, field));
            _interface.Game.Get<GravitonManager>().GravitonDataList[0].ResourcesInStorage = new() { [ResourceTypeEnum.Quark] = 7 };
            _interface.Open(WindowTypeEnum.SummaryWindow);
            var plasma = Sections.Single(static section => section.Object.Find<Label>("Title").Text == "Quark–gluon plasma");
            Assert.Equal((told, rows), (plasma.Object.Find<Label>("Nothing").Text, plasma.Rows.Count));
            _interface.Press(_interface.Find<Button>(WindowTypeEnum.SummaryWindow, "CloseButton"));
        }
    }
}
