/*
 * Checks the window with the details of a resource and the inventory window that leads to it. The
 * tests run the whole interface on a fixed set of producers, so that rates and waiting times can
 * be worked out by hand. Most of them change the balance, open the details with a signal that
 * tells how much is missing, and read the labels. Two others compare the texts and the catalogue
 * with the data of planets, peoples and regions.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

/// <summary>The only income is a mill that makes one iron every half second.</summary>
public sealed class ResourceWindowsTest : IDisposable
{
    /// <summary>
    /// The mill also uses up one hydrogen per run, so iron changes by +2 and hydrogen by -2 each
    /// second.
    /// </summary>
    private readonly ShownInterface _interface = new(new TestBindings(static bind => bind.Given<IProducers>(new Mills(new Mill("mill", 0.5, Hydrogen, 1)))));

    private PlayedGame Game => _interface.Game;

    public void Dispose() => _interface.Dispose();

    /// <summary>
    /// A negative amount is what is still missing, a positive one is what is left over, and 0 hides
    /// the requirement. For iron, 100 missing at 2 per second take 50 seconds. Hydrogen only
    /// shrinks, so it gets a warning instead of a time.
    /// </summary>
    [Theory]
    [InlineData(Iron, 0, null)]
    [InlineData(Iron, -100, "Requirement will be fulfilled in 00:00:50")]
    [InlineData(Hydrogen, -100, "<color=#FF8698>Warning:</color>  negative resource income!")]
    [InlineData(Iron, 3, "<color=#8DFFC6>Requirement completed</color>")]
    public void Details_say_how_long_it_takes_to_have_enough(ResourceTypeEnum resource, double missing, string? text)
    {
        // The mill uses 2 hydrogen per second, so this stock cannot run out during the test.
        Game.Pay(Hydrogen, 1_000_000);
        Open(resource, missing);
        var requirement = Find<Widget>("Requirement");
        Assert.Equal(text is not null, requirement.ActiveInTree);
        if (text is not null) Assert.Equal(text, requirement.Find<Label>("Title").Text);
        Assert.Equal(resource == Iron ? "+2/s" : "-2/s", Find<Widget>("Offline").Find<Label>("Net").Text);
    }

    [Fact]
    public void Details_of_a_price_follow_the_balance()
    {
        Game.Pay(Iron, 120);
        // With 120 owned and 55 missing, the price is 175. The window has to follow the distance
        // to that price while the balance changes: 165 leaves 10 missing, 175 leaves 0, and 155
        // leaves 20.
        Open(Iron, -55);
        // At 2 iron per second, 55 take 27.5 seconds, and the text drops the half.
        ExpectRest("55 missing", "Requirement will be fulfilled in 00:00:27");
        Game.Pay(Iron, 45);
        ExpectRest("10 missing", "Requirement will be fulfilled in 00:00:05");
        Game.Pay(Iron, 10);
        ExpectRest("0 to spare", "<color=#8DFFC6>Requirement completed</color>");
        Game.Pay(Iron, -20);
        ExpectRest("20 missing", "Requirement will be fulfilled in 00:00:10");

        void ExpectRest(string rest, string title)
        {
            // The labels are read after a tick, as a payment does not have to reach the window at
            // once.
            Game.Tick();
            var requirement = Find<Widget>("Requirement");
            Assert.Equal((true, rest, title), (requirement.ActiveInTree, requirement.Find<Label>("Note").Text, requirement.Find<Label>("Title").Text));
        }
    }

    [Fact]
    public void Details_list_where_a_resource_comes_from()
    {
        Open(H2S, 0);
        Assert.Equal(
            """
            <color=#BCBCBC>This Resource Can Be Produced In</color> Molecule Lab
            <color=#BCBCBC>This Resource Can Be Produced By</color> Sulfuric Thermobionts Civilization
            """,
            Find<Label>("TextInfo").Text);
    }

    [Fact]
    public void Details_name_all_planets_regions_and_peoples_that_make_a_resource()
    {
        // Several sizes of a planet or people can make the same resource. The set keeps one entry
        // for each pair of resource and producer.
        var made = new HashSet<string>();
        foreach (var planet in Game.Get<PlanetsSO>().Planets.Values)
        {
            // The catalogue has one entry for all gas planets and writes the other titles without
            // spaces, so the names are brought into that form.
            var name = planet.PlanetGroupType == PlanetGroupTypeEnum.PlanetGas ? "GasPlanet" : planet.PlanetTitle.Replace(" ", "", StringComparison.Ordinal);
            foreach (var size in planet.PlanetElementData) Note(name, size.ResourcesProduction);
        }

        foreach (var (people, details) in Game.Get<CivilizationsSO>().Civilizations)
            foreach (var size in details.CivilizationElementDataArray) Note($"{people}Civilization", size.ResourcesProduction);

        // The catalogue names these regions without this part of their name.
        foreach (var (region, details) in Game.Get<StarburstRegionsSO>().StarburstRegion)
            Note($"{region}".Replace("BlueStraggler", "", StringComparison.Ordinal), details.ResourcesProduction);

        // Sources of another sort, such as places a resource is produced in, are left out. Lower
        // case on both sides hides differences in spelling between the names.
        var listed = Game.Get<ResourcesDetailsSO>().ResourcesDetails.SelectMany(static resource => resource.Value.ResourceDetailsContainer
            .Where(static source => source.ResourceDetailsMessageEnum == ResourceDetailsMessageEnum.ThisResourceCanBeProducedBy)
            .Select(source => $"{resource.Key} {source.ResourceDetailPlaceEnum}".ToLowerInvariant()));
        // The listed entries are not made unique, so a source that the catalogue lists twice fails
        // here, just like a missing or a surplus one.
        Assert.Equal(made.Order(), listed.Order());

        void Note(string producer, Dictionary<ResourceTypeEnum, int> resources) =>
            made.UnionWith(resources.Keys.Select(resource => $"{resource} {producer}".ToLowerInvariant()));
    }

    [Fact]
    public void A_video_gives_an_amount_that_grows_with_the_level_and_a_booster_multiplies_it()
    {
        Open(Tachyon, 0);
        Assert.False(Find<Widget>("AdOffer").ActiveInTree);
        while (Game.Get<ExperienceManager>().CurrentPlayerLevel < 18) Game.Fire(new ExperienceSignal { Experience = 100 });

        Open(Helium, 0);
        Assert.Equal("+100 helium", Find<Widget>("AdOffer").Find<Label>("Title").Text);
        // The booster starts after the offer has been shown. The title promises 100 and the factor
        // of 2 applies when the reward is paid, which gives 200.
        Game.Pay(Boost2, 1);
        Game.Get<GlobalBoosters>().TryStart(Boost2, 300);
        _interface.Press(Find<Widget>("AdOffer").Find<Widget>("Button"));
        Game.HearOut();
        Game.Tick(5);
        Assert.Equal(200, Game.Owned(Helium));
    }

    [Fact]
    public void Details_of_every_resource_can_be_read()
    {
        var window = (Widget)Game.FindWindow(WindowTypeEnum.ResourceDetailsWindow).Object;
        foreach (var resource in Game.Get<ResourcesDetailsSO>().ResourcesDetails.Keys)
        {
            // An amount other than 0 shows the requirement as well, so its texts are part of the
            // check.
            Open(resource, -1);
            Assert.True(CanvasCheck.Find(window).ToList() is [], $"{resource}: {string.Join(", ", CanvasCheck.Find(window))}");
        }
    }

    [Fact]
    public void The_inventory_lists_what_was_found_and_opens_where_it_was_left()
    {
        // The quark is spent again at once. It must stay in the list with a balance of 0, because
        // the list goes by what was found, not by what is owned.
        Game.Pay(Quark, 5);
        Game.Pay(Quark, -5);
        Game.Pay(Carbon, 7);
        Game.Fire(new BonusResourceSignal { ResourceType = Nucleon, Value = 3 });
        _interface.Open(WindowTypeEnum.ResourcesContainerWindow);
        Assert.Equal([(Quark, "0")], Listed());

        // Pressing this tab leaves the list as it was, while the elements tab below does change
        // it.
        _interface.Press(_interface.Find<Widget>(WindowTypeEnum.ResourcesContainerWindow, "SpecialButtonTab"));
        Assert.Equal([(Quark, "0")], Listed());
        _interface.Press(_interface.Find<Widget>(WindowTypeEnum.ResourcesContainerWindow, "ElementsButtonTab"));
        Assert.Equal([(Carbon, "7")], Listed());

        // The tab that was open last has to survive the restart, so carbon is listed without
        // another press.
        _interface.Restart();
        _interface.Open(WindowTypeEnum.ResourcesContainerWindow);
        Assert.Equal([(Carbon, "7")], Listed());
        _interface.Press((Widget)List.Rows.First());
        Assert.True(_interface.IsOpen(WindowTypeEnum.ResourceDetailsWindow));
    }

    /// <summary>
    /// Looked up anew at each use, so it also finds the list of the interface that a restart has
    /// built.
    /// </summary>
    private ItemList List => _interface.Find<SceneObject>(WindowTypeEnum.ResourcesContainerWindow, "Resources").Get<ItemList>()!;

    private List<(ResourceTypeEnum, string)> Listed() =>
        [.. List.Rows.Select(static row => (row.Get<IconTextBox>()!.ResourceType, row.Find<Label>("Text").Text))];

    private T Find<T>(string name) where T : SceneObject => _interface.Find<T>(WindowTypeEnum.ResourceDetailsWindow, name);

    /// <summary>
    /// The sign of the missing amount matters: below 0 the player lacks that much, above 0 they
    /// have that much to spare.
    /// </summary>
    private void Open(ResourceTypeEnum resource, double missing) =>
        _interface.Signal(new ResourceDetailsWindowSignal { ResourceType = resource, MissingResource = missing });
}
