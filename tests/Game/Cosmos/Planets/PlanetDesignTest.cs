/*
 * Checks the window in which a planet is designed: what building costs, what the preview shows,
 * how lessons change the rules and what closing restores. Open shows the window for the player's
 * free slot, and the tests press its buttons and compare stock, saved planets and preview. Some
 * tests switch the state of lessons first, because a planet for tachyons can be free while its
 * lesson is open. The camera is read through Distance and Place, which ask the game anew at each
 * use, so earlier values have to be stored.
 */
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
    public void All_layers_must_be_within_reach_and_the_selected_one_is_charged()
    {
        var layers = Game.Get<PlanetsSO>().Planets[StructureTypeEnum.PlanetRocky1].PlanetElementData[0].Layers;
        var window = Open(StructureTypeEnum.PlanetRocky1);
        var button = window.Find<Button>("BuildButton");
        // The button is checked before each layer is paid for, so it may not open until the last
        // one is within reach.
        foreach (var layer in layers)
        {
            Assert.False(button.Interactable);
            // Only the missing part is paid: with 30 owned of 100 needed, 70 are added. Max keeps
            // a layer that needs less from taking goods away.
            foreach (var (resource, amount) in layer) Game.Pay(resource, Math.Max(0, amount - Game.Owned(resource)));
            Game.Tick();
        }

        // The stock is copied before the purchase. The second tab stands for layers[1], so exactly
        // its costs must be gone afterwards.
        var owned = layers[1].ToDictionary(static cost => cost.Key, cost => Game.Owned(cost.Key));
        _player.Press((Button)window.GetInChildren<TabBar>()!.Object.Children[1]);
        _player.Press(button);
        Assert.All(layers[1], cost => Assert.Equal(owned[cost.Key] - cost.Value, Game.Owned(cost.Key)));
        Assert.Equal(PlanetStateEnum.Build, _player.Planets.GetDataFromSave()[0].CurrentPlanetState);
    }

    [Fact]
    public void Tachyons_build_what_is_shown_and_a_larger_kind_grows_before_the_player()
    {
        var window = Open(StructureTypeEnum.PlanetGas1);
        Assert.Equal((StructureTypeEnum.PlanetGas1, 43), (Preview.PlanetType, Preview.Radius));
        Game.Do(() => window.Find<StepSlider>("Category").Step = 1);
        Assert.Equal(60, Preview.Radius);
        Game.Pay(Tachyon, 100);
        Game.Tick();
        _player.Press(window.Find<Button>("PremiumButton"));
        // The price is 20 of the 100 tachyons, and the saved planet keeps the category chosen on
        // the slider.
        Assert.Equal((80, 1), (Game.Owned(Tachyon), _player.Planets.GetDataFromSave()[0].Category));
    }

    /// <summary>
    /// The price is 20. It is waived during a lesson, or while the lesson isn't done and no planet
    /// exists: the third case has one planet already and pays 100 - 20 = 80. With 19 nothing is
    /// bought.
    /// </summary>
    [Theory]
    [InlineData(true, true, 0, 0, 0)]
    [InlineData(false, false, 0, 0, 0)]
    [InlineData(false, false, 1, 100, 80)]
    [InlineData(false, true, 0, 19, 19)]
    [InlineData(false, true, 0, 100, 80)]
    public void A_planet_for_tachyons_costs_nothing_in_a_lesson_and_the_first_one_until_its_lesson_is_done(
        bool isLesson, bool isDone, int planets, int owned, int left)
    {
        for (var planet = 0; planet < planets; planet++) _player.Finish();
        // The slot is kept from before the purchase, so the check below looks at the same orbit.
        var slot = _player.Slot!;
        var lessons = Game.Get<TutorialManager>();
        if (!isDone) Game.Do(() => lessons.RemoveElementFromSave(TutorialTypeEnum.PlanetIntroductionTutorial));
        lessons.IsTutorialStarted = isLesson;
        Game.Pay(Tachyon, owned);
        _player.Press(Open(StructureTypeEnum.PlanetRocky1).Find<Button>("PremiumButton"));
        // A planet was built if it was free or if tachyons were spent, and then the slot is no
        // longer a mere slot.
        Assert.Equal((left, isLesson || !isDone || left < owned), (Game.Owned(Tachyon), !slot.IsSlot));
    }

    [Fact]
    public void Leaving_the_system_while_the_guide_speaks_of_its_free_orbit_repeats_the_lesson_there()
    {
        var lessons = Game.Get<TutorialManager>();
        Game.Do(() => lessons.RemoveElementFromSave(TutorialTypeEnum.ShowPlanetTutorial));
        Game.Fire(new TutorialSignal(TutorialTypeEnum.ShowPlanetTutorial));
        Game.Play(1);
        Game.Fire(new BackToGalaxyViewSignal());
        // The lesson must have stopped without counting as done, or it would not be given again.
        Assert.Equal((false, false), (lessons.IsTutorialStarted, lessons.IsTutorialDone(TutorialTypeEnum.ShowPlanetTutorial)));
    }

    [Fact]
    public void The_lesson_lets_the_player_choose_any_kind()
    {
        var cards = _player.Open(new PlanetTypeSelectWindowSignal { UID = _player.Slot!.UID });
        var steps = Game.Listen<TutorialStepCompleteSignal>();
        Game.Fire(new HighlightElementSignal { UIElementToHighlight = UITypeEnum.PlanetSelectionWindowSelectButton, IsHighlighted = true });
        Game.Tick(2);
        // The third card is pressed while the lesson highlights a select button, and the step must
        // still complete exactly once.
        _player.Press(cards.GetAllInChildren<ChoiceCard>()[2].Object.Find<Button>("Button"));
        Assert.Single(steps);
        Assert.Equal(StructureTypeEnum.PlanetWater1, Preview.PlanetType);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void However_it_is_closed_the_player_gets_everything_back_as_it_was(double seconds)
    {
        Game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        // Stored before the window opens, as the state that closing has to bring back.
        var (distance, place) = (Distance, Place);
        var hud = new List<bool>();
        Game.Get<PlayerHolds>().Follow(PlayerHoldEnum.Hud, hud.Add, new Lifetime());
        Open(StructureTypeEnum.PlanetRocky1);
        Game.Play(seconds);
        var stage = (Distance, Place);
        Game.Host.Give(new InputEvent(InputEventKind.KeyDown, Key.W));
        Game.Host.Give(new InputEvent(InputEventKind.Wheel, Amount: new Vector2(0, 1)));
        Game.Tick(5);
        Game.Host.Give(new InputEvent(InputEventKind.KeyUp, Key.W));
        // With 0 seconds the camera is still on its way to the stage, so it can be compared only
        // after the longer wait. There, neither the key nor the wheel may have moved it.
        if (seconds > 0) Assert.Equal(stage, (Distance, Place));
        Game.Fire(new CloseAllWindowsSignal());
        Game.Play(1);
        Assert.Equal(distance, Distance);
        Assert.InRange(Vector3.Distance(place, Place), 0, 0.5f);
        // The hold on the HUD is taken once and released once, even if the window closes before
        // the camera has arrived.
        Assert.Equal([true, false], hud);
        Assert.Empty(Preview.UID);
    }

    private Widget Open(StructureTypeEnum type) => _player.Open(new PlanetConfigurationWindowSignal { UID = _player.Slot!.UID, PlanetType = type });
}
