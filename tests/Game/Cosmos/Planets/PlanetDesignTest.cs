using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class PlanetDesignTest : IDisposable
{
    private readonly PlayerAtRemnant _player = new();

    private PlayedGame Game => _player.Game;

    private float Distance => Game.Get<CameraManager>().CameraDistance;

    private Vector3 Place => Game.Get<CameraModel>().InvokeCameraFollowPositionRequested()!.Value;

    private PlanetPreview Preview => Game.Get<PlanetPreview>();

    public void Dispose() => _player.Dispose();

    [Fact]
    public void All_layers_must_be_within_reach_and_the_one_that_is_easiest_to_pay_is_charged()
    {
        Game.Pay(Nucleon, 16_000);
        Game.Pay(Silicon, 200);
        var window = Open(StructureTypeEnum.PlanetRocky1);
        var button = window.Find<Button>("BuildButton");
        Assert.False(button.Interactable);
        Game.Pay(Oxygen, 80);
        Game.Tick();
        Assert.Equal("9% of your nucleons", window.Find<Label>("LayerNote").Text);
        _player.Press(button);
        Assert.Equal((14_500, 200, 80), (Game.Owned(Nucleon), Game.Owned(Silicon), Game.Owned(Oxygen)));
        var planet = _player.Planets.GetDataFromSave()[0];
        Assert.Equal((PlanetStateEnum.Build, 1), (planet.CurrentPlanetState, planet.Layer));
    }

    [Theory]
    [InlineData(0, 10_000, 0, 150)]
    [InlineData(20, 10_000, 1, 750)]
    [InlineData(20, 700, 0, 150)]
    public void The_design_begins_with_the_largest_size_that_leaves_half_of_each_stock_as_the_card_has_shown(int cores, int atoms, int size, int iron)
    {
        Game.Pay(Nucleon, 10_000);
        foreach (var resource in (ReadOnlySpan<ResourceTypeEnum>)[Silicon, Oxygen]) Game.Pay(resource, atoms);
        Game.Pay(StarCore, cores);
        var cards = _player.Open(new PlanetTypeSelectWindowSignal { UID = _player.Slot!.UID });
        var card = cards.GetAllInChildren<ChoiceCard>().First(static card => card.Object.Find<Label>("Name").Text == "Ferrum Core");
        Assert.Equal($"+{iron}", card.Object.Find("Brings")!.GetInChildren<IconTextBox>()!.Object.Find<Label>("Text").Text);
        _player.Press(card.Object.Find<Button>("Button"));
        Assert.Equal(size, Game.FindWindow(WindowTypeEnum.PlanetConfigurationWindow).Object.GetInChildren<StepSlider>()!.Step);
    }


    [Theory]
    [InlineData(0, "<color=Gold>Iron for the Sulfuric Thermobionts</color>")]
    [InlineData(1_000_000, "")]
    public void A_card_says_who_needs_what_the_planet_makes(int iron, string use)
    {
        _player.FoundTown();
        foreach (var resource in (ReadOnlySpan<ResourceTypeEnum>)[Nucleon, Silicon, Oxygen, Nickel]) Game.Pay(resource, 1_000_000);
        Game.Pay(Iron, iron);
        var cards = _player.Open(new PlanetTypeSelectWindowSignal { UID = _player.Slot!.UID }).GetAllInChildren<ChoiceCard>();
        Assert.Equal(use, cards.First(static card => card.Object.Find<Label>("Name").Text == "Ferrum Core").Object.Find<Label>("Terms").Text);
    }

    [Fact]
    public void The_player_sees_the_very_planet_before_they_build_it()
    {
        _player.Finish();
        var shown = _player.Planets.OwnOfNext(_player.Slot!);
        Assert.Equal(shown, PlanetUtils.OwnOf(_player.Build()));
    }

    [Fact]
    public void A_layer_that_the_player_has_chosen_stays_when_they_change_the_size()
    {
        Game.Pay(Nucleon, 100_000);
        Game.Pay(Silicon, 10_000);
        Game.Pay(Oxygen, 10_000);
        var window = Open(StructureTypeEnum.PlanetRocky1);
        var layers = window.GetInChildren<TabBar>()!;
        var other = layers.Selected == 2 ? 1 : 2;
        _player.Press((Button)layers.Object.Children[other]);
        var size = window.Find<StepSlider>("Category");
        foreach (var step in (int[])[1 - size.Step, size.Step])
        {
            Game.Do(() => size.Step = step);
            Assert.Equal(other, layers.Selected);
        }
    }

    [Fact]
    public void Tachyons_build_what_is_shown_and_a_larger_kind_grows_before_the_player()
    {
        var window = Open(StructureTypeEnum.PlanetGas1);
        Assert.Equal((StructureTypeEnum.PlanetGas1, 33), (Preview.PlanetType, Preview.Radius));
        Game.Do(() => window.Find<StepSlider>("Category").Step = 1);
        Assert.Equal(46, Preview.Radius);
        Game.Pay(Tachyon, 100);
        Game.Tick();
        _player.Press(window.Find<Button>("PremiumButton"));
        Assert.Equal(100, Game.Owned(Tachyon)); // The button lies where the player has just chosen the planet, so it asks first.
        _player.Press(window.Find<Button>("PremiumButton"));
        Assert.Equal((80, 1), (Game.Owned(Tachyon), _player.Planets.GetDataFromSave()[0].Category));
    }

    [Fact]
    public void A_planet_is_a_gift_only_as_long_as_the_lesson_lasts()
    {
        var lessons = Game.Get<TutorialManager>();
        var window = Open(StructureTypeEnum.PlanetRocky1);
        var (button, other) = (window.Find<Button>("PremiumButton"), window.Find<Button>("BuildButton"));
        Assert.Equal((false, true, false), (IsGift(TutorialTypeEnum.FunnelTutorial), IsGift(TutorialTypeEnum.PlanetIntroductionTutorial), IsGift(null)));

        bool IsGift(TutorialTypeEnum? lesson)
        {
            lessons.IsTutorialStarted = lesson is not null;
            lessons.CurrentTutorial = lesson ?? lessons.CurrentTutorial;
            Game.Play(0.5);
            Assert.NotEqual(button.Interactable, other.Active); // A free planet needs no second button.
            return button.Interactable;
        }
    }

    [Fact]
    public void Leaving_the_system_while_the_guide_speaks_of_its_free_orbit_repeats_the_lesson_there()
    {
        var lessons = Game.Get<TutorialManager>();
        Game.Do(() => lessons.RemoveElementFromSave(TutorialTypeEnum.ShowPlanetTutorial));
        Game.Fire(new TutorialSignal(TutorialTypeEnum.ShowPlanetTutorial));
        Game.Play(1);
        Game.Fire(new BackToGalaxyViewSignal());
        Assert.Equal((false, false), (lessons.IsTutorialStarted, lessons.IsTutorialDone(TutorialTypeEnum.ShowPlanetTutorial)));
    }

    [Fact]
    public void The_lesson_lets_the_player_choose_any_kind()
    {
        var cards = _player.Open(new PlanetTypeSelectWindowSignal { UID = _player.Slot!.UID });
        var steps = Game.Listen<TutorialStepCompleteSignal>();
        Game.Fire(new HighlightElementSignal { UIElementToHighlight = UITypeEnum.PlanetSelectionWindowSelectButton, IsHighlighted = true });
        Game.Tick(2);
        _player.Press(cards.GetAllInChildren<ChoiceCard>()[2].Object.Find<Button>("Button"));
        Assert.Single(steps);
        Assert.Equal(StructureTypeEnum.PlanetWater1, Preview.PlanetType);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void However_it_is_closed_the_player_gets_everything_back_as_it_was(double seconds)
    {
        var (distance, place) = (Distance, Place);
        var hud = new List<bool>();
        Game.Get<PlayerHolds>().Follow(PlayerHoldEnum.Hud, hud.Add, new Lifetime());
        Open(StructureTypeEnum.PlanetRocky1);
        Game.Play(seconds);
        Game.Fire(new CloseAllWindowsSignal());
        Game.Play(1);
        Assert.Equal(distance, Distance);
        Assert.InRange(Vector3.Distance(place, Place), 0, 0.5f);
        Assert.Equal([true, false], hud);
        Assert.Empty(Preview.UID);
    }

    [Fact]
    public void Escape_leads_back_to_all_kinds_where_the_arrow_keys_go_from_card_to_card()
    {
        Open(StructureTypeEnum.PlanetRocky1);
        Type(Key.Escape);
        var window = Game.FindWindow(WindowTypeEnum.PlanetTypeSelectionWindow);
        Assert.True(window.IsOpen);
        Type(Key.Right);
        Type(Key.Right);
        Type(Key.Space);
        Assert.Equal((false, StructureTypeEnum.PlanetWater1), (window.IsOpen, Preview.PlanetType));

        void Type(Key key)
        {
            Game.Type(key);
            Game.Play(1);
        }
    }

    private Widget Open(StructureTypeEnum type) => _player.Open(new PlanetConfigurationWindowSignal { UID = _player.Slot!.UID, PlanetType = type });
}
