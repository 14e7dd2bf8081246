/*
 * Checks the summary window: its rows of income, its way to the epochs, its count of automated
 * fields and the data that count rests on. The first two tests open the window in a whole
 * interface with a single mill and read its sections. The last one needs no window; it compares
 * the number of fields in the settings with what the heat map finds tile by tile.
 */
namespace Quenvell.Tests;

public sealed class SummaryWindowTest : IDisposable
{
    /// <summary>
    /// Each second the mill uses five hydrogen and makes one unit of its product. That gives the
    /// two rows of income, 1/s and -5/s.
    /// </summary>
    private readonly ShownInterface _interface = new(new TestBindings(static bind =>
        bind.Given<IProducers>(new Mills(new Mill("mill", 1, ResourceTypeEnum.Hydrogen, 5)))));

    private List<Section> Sections =>
        [.. _interface.Find<ScrollView>(WindowTypeEnum.SummaryWindow, "Sections").Find<ItemList>("Rows").Rows.Select(static row => row.Get<Section>()!)];

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void Shows_each_income_once_and_leads_to_the_epochs_at_every_opening()
    {
        var asked = _interface.Game.Listen<GameProgressSceneSignal>();
        // The second opening shows that rows do not pile up and that the button still sends one
        // signal per press.
        for (var opening = 1; opening <= 2; opening++)
        {
            _interface.Open(WindowTypeEnum.SummaryWindow);
            var sections = Sections;
            Assert.Equal([2, 3, 0, 0, 0, 2], sections.Select(static section => section.Rows.Count));
            // The gross income leaves out what is used up, so hydrogen has -5/s net but 0/s gross.
            Assert.Equal([("1/s", "1/s"), ("-5/s", "0/s")], sections[5].Rows.Rows.Select(static row => (TextOf(row, "OnlineNet"), TextOf(row, "OnlineGross"))));
            Assert.Equal("You don't have any <color=#00D062>Planet</color> resources yet", TextOf(sections[3].Object, "Nothing"));
            _interface.Press(_interface.Find<Button>(WindowTypeEnum.SummaryWindow, "TravelButton"));
            Assert.Equal(opening, asked.Count(static signal => signal.State));
            // Ends the visit to the epochs, so that the next opening starts from the same state.
            // This signal has a false state and is not counted above.
            _interface.Game.Fire(new GameProgressSceneSignal { State = false });
            _interface.Game.Play(5);
        }
    }

    [Fact]
    public void A_field_counts_as_automated_once_it_has_a_graviton_and_a_string()
    {
        var game = _interface.Game;
        var field = game.FindField(HotSpotFieldTypeEnum.Gravity);
        // The total is compared with the window's text, so the manager has to know the whole area
        // first.
        game.PlayUntil(() => game.Get<GenericFieldsManager>().KnowsWholeArea);
        var all = game.Get<HotSpotGetterManager>().GetPlayableHotSpots(LayerTypeEnum.QGP).Count;
        // A graviton alone must not count yet; the number changes only after the next step.
        game.PutGraviton(field);
        Assert.Equal($"Fully automated fields: <color=#00D062> 0/{all}</color>", TellFields());
        game.Automate(field);
        Assert.Equal($"Fully automated fields: <color=#00D062> 1/{all}</color>", TellFields());

        // Opens the window anew for each reading and closes it again, so that the text is built
        // from the current fields.
        string TellFields()
        {
            _interface.Open(WindowTypeEnum.SummaryWindow);
            var text = TextOf(Sections[0].Object, "Note");
            _interface.Press(_interface.Find<Button>(WindowTypeEnum.SummaryWindow, "CloseButton"));
            return text;
        }
    }

    /// <summary>A building site that moves may cover a field more or less.</summary>
    [Fact]
    public void The_number_of_fields_in_an_area_is_what_the_world_has()
    {
        const int Sites = 10;
        var map = _interface.Game.Get<HeatMapManager>();
        foreach (var area in _interface.Game.Get<PlayableAreaConfigurationSO>().PlayableAreaLevels.Take(4))
        {
            foreach (var (layer, expected) in area.HotSpots)
            {
                // Runs from -TileArea to +TileArea, both included: an area of 3 gives 7 values per
                // axis. The filter then drops tiles of this square that are not playable.
                var tiles =
                    from x in Enumerable.Range(-area.TileArea, 2 * area.TileArea + 1)
                    from y in Enumerable.Range(-area.TileArea, 2 * area.TileArea + 1)
                    let tile = new Vector2Int(x, y)
                    where HotSpotMagnitudeUtility.IsPlayable(tile, area.TileArea)
                    select tile;
                // The cast makes the last argument a tolerance of 10 fields. As an integer it
                // would be taken for a number of decimal places.
                Assert.Equal(expected, tiles.Sum(tile => map.GetHotSpotsOnTile(tile, layer).Length), (double)Sites);
            }
        }
    }

    private static string TextOf(SceneObject row, string label) => row.Find<Label>(label).Text;
}
