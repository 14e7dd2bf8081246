namespace Quenvell.Tests;

public sealed class SummaryWindowTest : IDisposable
{
    private readonly ShownInterface _interface = new();

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void Shows_each_income_once_and_leads_to_the_epochs_at_every_opening()
    {
        var income = new OfflineDataContainer
        {
            GravitonOfflineStorageResources = { [ResourceTypeEnum.Quark] = -5 },
            ProducerOfflineResources = { [ProducerTypeEnum.Planet] = new() { [ResourceTypeEnum.Iron] = 2, [ResourceTypeEnum.Carbon] = 1 } },
        };
        _interface.Game.Get<OfflineMediator>().RatesRequested = (_, _) => income;
        var asked = _interface.Game.Listen<GameProgressSceneSignal>();
        for (var opening = 1; opening <= 2; opening++)
        {
            _interface.Open(WindowTypeEnum.SummaryWindow);
            var sections = _interface.Find<ScrollView>(WindowTypeEnum.SummaryWindow, "Sections").Find<ItemList>("Rows").Rows.Select(static row => row.Get<Section>()!).ToList();
            Assert.Equal([2, 3, 0, 2, 0], sections.Select(static section => section.Rows.Count));
            Assert.Equal("−5/s", sections[0].Rows.Rows.First().Find<Label>("Online").Text);
            _interface.Press(_interface.Find<Button>(WindowTypeEnum.SummaryWindow, "TravelButton"));
            Assert.Equal(opening, asked.Count(static signal => signal.State));
            _interface.Game.Fire(new GameProgressSceneSignal { State = false });
            _interface.Game.Play(5);
        }
    }
}
