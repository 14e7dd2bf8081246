using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

/// <summary>The only income is a mill that makes one iron every half second.</summary>
public sealed class ResourceWindowsTest : IDisposable
{
    private readonly ShownInterface _interface = new(new TestBindings(static bind => bind.Given<IProducers>(new Mills(new Mill("mill", 0.5, Hydrogen, 1)))));

    private PlayedGame Game => _interface.Game;

    public void Dispose() => _interface.Dispose();

    [Theory]
    [InlineData(Iron, 0, null)]
    [InlineData(Iron, -100, "Requirement will be fulfilled in 00:00:50")]
    [InlineData(Hydrogen, -100, "<color=#FF8698>Warning:</color>  negative resource income!")]
    [InlineData(Iron, 3, "<color=#8DFFC6>Requirement completed</color>")]
    public void Details_say_how_long_it_takes_to_have_enough(ResourceTypeEnum resource, double missing, string? text)
    {
        Game.Pay(Hydrogen, 1_000_000);
        Open(resource, missing);
        var requirement = Find<Widget>("Requirement");
        Assert.Equal(text is not null, requirement.ActiveInTree);
        if (text is not null) Assert.Equal(text, requirement.Find<Label>("Title").Text);
        Assert.Equal(resource == Iron ? "+2/s" : "−2/s", Find<Widget>("Offline").Find<Label>("Net").Text);
    }

    [Theory]
    [InlineData(Hydrogen, 4)]
    [InlineData(Iron, 2)]
    public void Details_list_all_ways_to_get_a_resource(ResourceTypeEnum resource, int ways)
    {
        Open(resource, 0);
        Assert.Equal(ways, Find<Widget>("Ways").Get<ItemList>()!.Rows.Count());
    }

    [Fact]
    public void Details_name_only_places_that_the_player_knows()
    {
        using var shown = new ShownInterface(BegunStory.Nothing);
        shown.Signal(new ResourceDetailsWindowSignal { ResourceType = Quark });
        Assert.Equal("Gravity fields", shown.Find<Label>(WindowTypeEnum.ResourceDetailsWindow, "Places").Text);
    }

    [Fact]
    public void Details_lead_to_the_machine_that_makes_what_is_missing()
    {
        Game.Build(StructureTypeEnum.HadronColliderStructure);
        Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.Carbon12));
        Game.Fire(GameECSViewSignal.For(LayerTypeEnum.Atom));
        Game.Do(() => Game.Get<WayToPlace>().Take(Game.Get<HadronColliderManager>(), Oxygen16, 9, "Wanted by a town"));
        Open(Carbon12, -5);
        _interface.Press(Find<Widget>("GoButton"));
        Game.Tick(2);
        Assert.Equal((Carbon12, 5, "For oxygen-16 · Wanted by a town"), Game.Get<WayToPlace>().Order);
        Assert.False(_interface.IsOpen(WindowTypeEnum.ResourceDetailsWindow));
    }

    [Fact]
    public void Details_dont_say_when_the_factory_is_done_if_the_player_can_pay_for_a_part_only_and_the_rest_never_comes()
    {
        Game.Pay(Helium, 300);
        Open(Carbon, -200);
        Assert.DoesNotContain("Make carbon in", Find<Widget>("Requirement").Find<Label>("Title").Text, StringComparison.Ordinal);
    }

    [Fact]
    public void Details_lead_to_the_factory_if_it_makes_what_is_missing()
    {
        Game.Pay(Helium, 3000);
        Open(Carbon, -200);
        Assert.Equal(
            ("Make it out of helium under \"Build\"", "Make carbon in about 4m"),
            (Find<Label>("Advice").Text, Find<Widget>("Requirement").Find<Label>("Title").Text));
        _interface.Press(Find<Widget>("GoButton"));
        Game.Tick(20);
        _interface.Press(_interface.Find<Widget>(WindowTypeEnum.FactoryWindow, "StartButton"));
        Assert.Equal((Carbon, 200), Game.Get<ProductionManager>().ProductionDataList.Select(static job => (job.Product, (int)job.MultiplierValue)).Single());
        Open(Carbon, -200);
        Assert.Equal("Requirement will be fulfilled in 00:03:20", Find<Widget>("Requirement").Find<Label>("Title").Text);
    }

    [Fact]
    public void Details_of_every_resource_can_be_read()
    {
        var window = (Widget)Game.FindWindow(WindowTypeEnum.ResourceDetailsWindow).Object;
        foreach (var resource in Game.Get<ResourcesDetailsSO>().ResourcesDetails.Keys)
        {
            Open(resource, -1);
            Assert.True(CanvasCheck.Find(window).ToList() is [], $"{resource}: {string.Join(", ", CanvasCheck.Find(window))}");
        }
    }

    [Theory]
    [InlineData(Carbon)]
    [InlineData(Carbon12)]
    public void A_video_gives_some_of_what_was_found_and_the_next_one_comes_later(ResourceTypeEnum resource)
    {
        Game.Fire(new ExperienceSignal { Experience = 50_000 });
        Open(resource, 0);
        Assert.False(Find<Widget>("AdOffer").ActiveInTree);

        Game.Pay(resource, 1);
        Open(resource, 0);
        var offer = Find<Widget>("AdOffer").Find<Label>("Title").Text;
        Game.Pay(Boost2, 1);
        Game.Get<GlobalBoosters>().TryStart(Boost2, 300);
        _interface.Press(Find<Widget>("AdOffer").Find<Widget>("Button"));
        Game.HearOut();
        Game.Play(5);
        Assert.Equal(offer, $"+{NumberUtils.ToShortScale(Game.Owned(resource) - 1)}");

        Open(resource, 0);
        Assert.False(Find<Widget>("AdOffer").ActiveInTree);
        Game.Play(120);
        Open(resource, 0);
        Assert.True(Find<Widget>("AdOffer").ActiveInTree);
    }

    [Fact]
    public void The_inventory_lists_what_was_found_and_opens_where_it_was_left()
    {
        Game.Pay(Quark, 5);
        Game.Pay(Quark, -5);
        Game.Pay(Carbon, 7);
        Game.Fire(new BonusResourceSignal { ResourceType = Nucleon, Value = 3 });
        _interface.Open(WindowTypeEnum.ResourcesContainerWindow);
        Assert.Equal([(Quark, "0")], Listed());

        _interface.Press(_interface.Find<Widget>(WindowTypeEnum.ResourcesContainerWindow, "SpecialButtonTab"));
        Assert.Equal([(Quark, "0")], Listed());
        _interface.Press(_interface.Find<Widget>(WindowTypeEnum.ResourcesContainerWindow, "ElementsButtonTab"));
        Assert.Equal([(Carbon, "7")], Listed());

        _interface.Restart();
        _interface.Open(WindowTypeEnum.ResourcesContainerWindow);
        Assert.Equal([(Carbon, "7")], Listed());
        _interface.Press((Widget)List.Rows.First());
        Assert.True(_interface.IsOpen(WindowTypeEnum.ResourceDetailsWindow));
    }

    private ItemList List => _interface.Find<SceneObject>(WindowTypeEnum.ResourcesContainerWindow, "Resources").Get<ItemList>()!;

    private List<(ResourceTypeEnum, string)> Listed() =>
        [.. List.Rows.Select(static row => (row.Get<IconTextBox>()!.ResourceType, row.Find<Label>("Text").Text))];

    private T Find<T>(string name) where T : SceneObject => _interface.Find<T>(WindowTypeEnum.ResourceDetailsWindow, name);

    private void Open(ResourceTypeEnum resource, double missing) =>
        _interface.Signal(new ResourceDetailsWindowSignal { ResourceType = resource, MissingResource = missing });
}
