/*
 * Plays journeys between layers in a game that starts from the title. Travel fires the signal for
 * a journey, while some tests press the real buttons; then the game runs on and Here, the HUD and
 * the controls are read. Most journeys take controls away for a while, so AssertAllIsAsBefore and
 * AssertInputIsFree check that camera, pointer, input and gathering are back.
 */
namespace Quenvell.Tests;

public sealed class LayerTravelTest : IDisposable
{
    private readonly PlayedGame _game = PlayedGame.FromTitle();

    private LayerTypeEnum Here => _game.Get<GameECSViewsManager>().CurrentLayerType;

    private Widget Hud => (Widget)_game.Scene(SceneTypeEnum.UI).GetInChildren<InGameUIController>()!.Object;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_player_travels_there_and_back_by_the_buttons_over_the_singularity()
    {
        var arrivals = _game.Listen<WormholeAnimationEndSignal>();
        var billboard = _game.Scene(SceneTypeEnum.UI).Find<Widget>("InitialSingularityBillboard");
        var (up, down) = (billboard.Find<Button>("LayerUpButton"), billboard.Find<Button>("LayerDownButton"));
        _game.Play(0.5);
        Assert.Equal(("Planck", true, false), (Scale(billboard), up.Active, down.Active));
        Assert.Empty(CanvasCheck.Find(billboard));

        _game.Press(up);
        // The billboard has to vanish at once, because the waits below take its return as the end
        // of the journey.
        Assert.False(billboard.Active);
        _game.PlayUntil(() => billboard.ActiveInTree, 400);
        Assert.Equal((LayerTypeEnum.Atom, LayerTypeEnum.Atom), (Here, Assert.Single(arrivals).CurrentLayer));
        Assert.Equal(("Atom", true, true), (Scale(billboard), up.Active, down.Active));

        _game.Press(down);
        _game.PlayUntil(() => billboard.ActiveInTree, 400);
        Assert.Equal(LayerTypeEnum.QGP, Here);
    }

    [Fact]
    public void The_arrows_lead_only_where_there_is_a_layer()
    {
        var indicator = Hud.Find("ScaleIndicator")!;
        var down = indicator.Find<Button>("PreviousLayerButton");
        var up = indicator.Find<Button>("NextLayerButton");
        // At the start there is no layer below, and the one above is still locked until the
        // experience comes.
        Assert.Equal((false, false), (down.Interactable, up.Interactable));
        _game.Fire(new ExperienceSignal { Experience = 40_000 });
        Assert.Equal((false, true), (down.Interactable, up.Interactable));

        Travel(LayerTypeEnum.Atom);
        _game.Play(4);
        // Whether the upper arrow works on the atom layer depends on the layers that the game
        // contains.
        var hasSpace = _game.Get<LayersModel>().Contains(LayerTypeEnum.Space);
        Assert.Equal((true, hasSpace, "Atom"), (down.Interactable, up.Interactable, indicator.Find<Label>("LayerText").Text));
        _game.Press(down);
        _game.Play(4);
        Assert.Equal((LayerTypeEnum.QGP, false), (Here, down.Interactable));

        // The signal leads straight from QGP to Space, past the atom layer.
        Travel(LayerTypeEnum.Space);
        _game.PlayUntil(() => Here == LayerTypeEnum.Space);
        Assert.Equal((true, false), (down.Interactable, up.Interactable));
    }

    [Fact]
    public void The_way_up_takes_a_high_level_and_the_story()
    {
        using var shown = new ShownInterface(BegunStory.Nothing);
        var up = shown.Game.Scene(SceneTypeEnum.UI).Find("ScaleIndicator")!.Find<Button>("NextLayerButton");
        shown.Game.Fire(new ExperienceSignal { Experience = 40_000 });
        // In this story the experience alone isn't enough; the quest is still open.
        Assert.False(up.Interactable);

        var quest = shown.Game.Get<QuestMediator>().GetQuestByType(QuestTypeEnum.quest_travel_to_the_atomic_scale)!;
        // The quest is completed and then claimed, and the arrow is expected to open after both.
        shown.Game.Fire(new DebugQuestCompleteSignal { QuestTypeEnum = quest.QuestTypeEnum });
        shown.Game.Fire(new QuestClaimedSignal { QuestData = quest });
        Assert.True(up.Interactable);
    }

    [Fact]
    public void A_layer_that_does_not_exist_is_not_travelled_to()
    {
        var arrivals = _game.Listen<WormholeAnimationEndSignal>();
        Travel((LayerTypeEnum)3);
        _game.Play(1);

        // The journey still ends with one signal, which names the layer where the player already
        // was.
        Assert.Equal(LayerTypeEnum.QGP, Assert.Single(arrivals).CurrentLayer);
        AssertAllIsAsBefore();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_journey_hides_the_menus_except_during_a_lesson(bool hasLesson)
    {
        _game.Do(() => _game.Get<TutorialManager>().IsTutorialStarted = hasLesson);
        Travel(LayerTypeEnum.Atom);
        // Ten ticks are early enough to look at the menus during the journey.
        _game.Tick(10);
        Assert.Equal((hasLesson, hasLesson), (Hud.Find("Left")!.Active, Hud.Find("Right")!.Active));
    }

    /// <summary>Interrupts the journey at different moments with another journey, damage and windows.</summary>
    [Fact]
    public void After_an_interrupted_journey_the_player_has_all_controls_back()
    {
        // Interrupts after 1, 14, 27 and so on up to 170 ticks, 14 rounds in all, to hit different
        // phases of the journey.
        for (var tick = 1; tick < 180; tick += 13)
        {
            // The target changes with the present layer, so each round begins with a real journey.
            var target = Here == LayerTypeEnum.QGP ? LayerTypeEnum.Atom : LayerTypeEnum.QGP;
            Travel(target);
            _game.Tick(tick);
            // The second request comes without waiting for the end of the first and may name the
            // same target.
            Travel(LayerTypeEnum.QGP);
            _game.Fire(new ChangePlayerHealthSignal { HealthValue = -10 });
            _game.Fire(WindowSignal.Open(WindowTypeEnum.UpgradesWindow));
            _game.Tick(5);
            _game.Fire(new CloseAllWindowsSignal());
            _game.Play(4);
            AssertAllIsAsBefore();
            // Gives the health back, so that the damage doesn't add up over the rounds.
            _game.Fire(new ChangePlayerHealthSignal { HealthValue = 10 });
        }
    }

    [Fact]
    public void A_layer_looks_the_same_after_space()
    {
        Travel(LayerTypeEnum.Space);
        _game.Play(6);
        Travel(LayerTypeEnum.Atom);
        _game.Play(6);
        AssertAllIsAsBefore();
    }

    [Fact]
    public void A_journey_that_ends_with_the_interface_leaves_nothing_blocked()
    {
        Travel(LayerTypeEnum.Atom);
        _game.Tick(60);
        _game.Do(() => _game.Get<SceneSwitcher>().Unload(SceneTypeEnum.UI));
        _game.Tick(3);
        // The HUD went with its scene, so only the input can be checked. The distance is 250 here,
        // not the 200 after a completed journey.
        AssertInputIsFree(distance: 250);
    }

    private static string Scale(Widget billboard) => billboard.Find<Label>("CurrentScaleLayer").Text;

    /// <summary>
    /// Compares the enum values, so a higher value means the way up; the present layer itself
    /// counts as not up.
    /// </summary>
    private void Travel(LayerTypeEnum layer) => _game.Fire(new WormholeSignal { LayerToSwitch = layer, IsNextLayer = layer > Here });

    private void AssertAllIsAsBefore()
    {
        AssertInputIsFree();
        Assert.True(Hud.Interactable && Hud.ActiveInTree && Hud.Find("Left")!.Active && Hud.Find("Right")!.Active);
    }

    private void AssertInputIsFree(float distance = 200)
    {
        var camera = _game.Host.Stage.Main!;
        // The comparison is exact: an animation that stops just short of its final value fails.
        Assert.Equal((1, 25, false), (camera.Glare, camera.FieldOfView, camera.IsAlone));
        Assert.Equal(
            (distance, true, false), (_game.Get<CameraManager>().CameraDistance, _game.Get<CanvasPointer>().Enabled, _game.Get<GameInputModel>().IsBlocked));
        Assert.False(_game.Get<PlayerStorageManager>().BlockResourceGameInteractions);
    }
}
