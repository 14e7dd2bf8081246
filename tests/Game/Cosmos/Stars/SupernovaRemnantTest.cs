namespace Quenvell.Tests;

/// <summary>What the core of a star can become, and the prices.</summary>
public sealed class SupernovaRemnantTest : IDisposable
{
    private readonly PlayerInSpace _player = new();

    private PlayedGame Game => _player.Game;

    private SupernovaRemnants Remnants => Game.Get<SupernovaRemnants>();

    public void Dispose() => _player.Dispose();

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Each_further_remnant_of_a_kind_costs_more_unless_it_is_paid_in_tachyons(bool isCentre, bool isPremium)
    {
        var remnant = isCentre ? StructureTypeEnum.BlackHole : StructureTypeEnum.WhiteDwarf;
        var star = BeginWithCore(isCentre);
        Assert.Equal((isCentre, !isCentre), (Remnants.IsOffered(star, StructureTypeEnum.BlackHole), Remnants.IsOffered(star, StructureTypeEnum.NeutronStar)));
        var before = Remnants.GetPrice(remnant);
        Game.Do(() => Remnants.TryBuild(star, remnant, isPremium));
        Assert.Equal(StarStateEnum.StarCore, Game.Get<StarMediator>().GetDataFromSave(star)!.CurrentStarState);

        if (isPremium) Game.Pay(ResourceTypeEnum.Tachyon, 10);
        else Game.Pay(before);
        var triumphs = Game.Listen<TriumphSignal>();
        Game.Do(() => Remnants.TryBuild(star, remnant, isPremium));
        Game.Tick();
        Assert.Equal(remnant, Game.Get<StarMediator>().GetDataFromSave(star)!.SupernovaRemnantType);
        Assert.All(before, cost => Assert.Equal((0, cost.Value * 2), (Game.Owned(cost.Key), Remnants.GetPrice(remnant)[cost.Key])));
        Assert.Equal((0, 1), (Game.Owned(ResourceTypeEnum.Tachyon), Game.Owned(ResourceTypeEnum.StarCore)));
        Assert.Equal(isCentre ? 1 : 0, Game.Get<BlackHoleManager>().GetDataFromSave().Count);
        Assert.Equal(isCentre ? [] : ["Room for 3 planets"], triumphs.Select(static triumph => triumph.Next));
    }

    [Fact]
    public void Tachyons_need_a_second_press_where_other_resources_are_enough()
    {
        var star = BeginWithCore(isCentre: false);
        for (var i = 0; i < 2; i++)
            Game.Get<StarMediator>().GetDataFromSave().Add(new StarData { StarUID = $"dwarf {i}", SupernovaRemnantType = StructureTypeEnum.WhiteDwarf });
        Game.Pay(Remnants.GetPrice(StructureTypeEnum.WhiteDwarf));
        Game.Pay(ResourceTypeEnum.Tachyon, 10);
        Game.Load(SceneTypeEnum.UI);
        Game.Fire(new SupernovaRemnantWindowSignal { UID = star });
        Game.Play(1);
        var window = Game.FindWindow(WindowTypeEnum.SupernovaRemnantWindow).Object;
        Assert.Equal("You have 2 white dwarfs and 6 free orbits", window.Find<Label>("Note").Text);
        var button = window.Find("Dwarf")!.Find<Button>("ButtonPremium");
        Game.Press(button);
        Game.Play(1);
        Assert.Equal(10, Game.Owned(ResourceTypeEnum.Tachyon));
        Game.Press(button);
        Game.Play(1);
        Assert.Equal(0, Game.Owned(ResourceTypeEnum.Tachyon));
    }

    [Fact]
    public void Only_the_black_hole_that_still_has_its_lesson_before_it_is_a_gift()
    {
        Game.Get<TutorialManager>().IsTutorialStarted = true;
        Assert.Equal(10, Remnants.GetPremiumPrice(StructureTypeEnum.BlackHole)); // The guide explains something else.
        Game.Get<TutorialManager>().RemoveElementFromSave(TutorialTypeEnum.SupernovaRemnantBlackHoleTutorial);
        Assert.Equal((0, 10), (Remnants.GetPremiumPrice(StructureTypeEnum.BlackHole), Remnants.GetPremiumPrice(StructureTypeEnum.WhiteDwarf)));
        Game.Load(SceneTypeEnum.UI);
        Game.Fire(new SupernovaRemnantWindowSignal { UID = BeginWithCore(isCentre: true) });
        Game.Tick(2);
        var window = Game.FindWindow(WindowTypeEnum.SupernovaRemnantWindow).Object;
        Assert.Equal("It is so heavy that it can only become a black hole", window.Find<Label>("Note").Text);
        var button = window.Find("BlackHole")!.Find<Button>("ButtonPremium");
        Assert.Equal(("Free", "Build ·", true), (button.Find<Label>("Need").Text, button.Find<Label>("Text").Text, button.Interactable));
    }

    [Fact]
    public void A_player_who_leaves_the_lesson_right_after_the_gift_gets_no_second_one()
    {
        TakeGift();
        Game.Play(1);
        Assert.Single(Game.Get<BlackHoleManager>().GetDataFromSave());
        Game.Fire(new StopTutorialSignal { TutorialType = TutorialTypeEnum.SupernovaRemnantBlackHoleTutorial });
        Assert.NotEmpty(Remnants.GetNeeds(StructureTypeEnum.BlackHole));
    }

    [Fact]
    public void Rewards_and_the_interface_wait_until_the_player_has_seen_the_black_hole_appear()
    {
        TakeGift();
        Game.Play(4);
        Assert.True(IsWatching());
        Game.Play(2);
        Assert.False(IsWatching());

        bool IsWatching() => Game.Get<PlayerHolds>().IsHeld(PlayerHoldEnum.Hud) && !Game.Get<Limelight>().IsFree;
    }

    [Fact]
    public void While_the_guide_points_at_the_way_out_the_player_can_also_press_something_else()
    {
        TakeGift();
        Game.PlayUntil(() => Game.Get<HighlightModel>().Target?.Name == "ReturnToGalaxyButton");
        Game.Play(2);
        Game.Press((Widget)Game.Get<UIManager>().GetUIReference(UITypeEnum.QuestButton)!);
        Game.Play(0.5);
        Assert.False(Game.Get<TutorialManager>().IsTutorialStarted);
    }

    [Fact]
    public void A_billboard_that_a_lesson_opened_disappears_when_the_player_leaves()
    {
        Game.Load(SceneTypeEnum.UI);
        Game.Get<TutorialManager>().IsTutorialStarted = true;
        var star = BeginWithCore(isCentre: false);
        Game.Fire(new StarCoreBillboardDiegeticActivateSignal { State = true, UID = star });
        var billboard = Game.Scene(SceneTypeEnum.UI).Find<Widget>("StarCoreBillboard");
        Assert.True(billboard.Active);
        Game.Get<TutorialManager>().IsTutorialStarted = false;
        var place = Game.Get<StarMediator>().GetDataFromSave(star)!.StarPosition;
        Game.Get<CameraModel>().InvokeSetCameraPosition(place + new Vector3(900, 0, 0), 0.1f);
        Game.Play(0.5);
        Assert.Equal(0, billboard.Alpha);
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        Assert.False(billboard.Active);
    }

    [Fact]
    public void A_player_who_reaches_the_core_while_the_guide_speaks_can_use_it()
    {
        Game.Load(SceneTypeEnum.UI);
        var star = BeginWithCore(isCentre: false);
        Game.Get<TutorialManager>().IsTutorialStarted = true;
        Game.Fire(new GameEntityProximityDetectionSignal
        {
            GameEntityType = GameEntityTypeEnum.StarCore, UID = star, DetectionActionType = GameEntityProximityDetectionActionTypeEnum.Enter,
        });
        Assert.True(Game.Scene(SceneTypeEnum.UI).Find("StarCoreBillboard")!.Active);
    }

    [Fact]
    public void A_player_who_flies_around_the_core_collects_everything_there()
    {
        Game.Load(SceneTypeEnum.UI);
        var star = BeginWithCore(isCentre: false);
        Game.Get<StarMediator>().GetDataFromSave(star)!.PersistentParticlesToCollect[ParticleTypeEnum.Carbon] = 5;
        Game.Fire(new StarCoreBillboardDiegeticActivateSignal { State = true, UID = star });
        Game.Play(1);
        var billboard = Game.Scene(SceneTypeEnum.UI).Find<Widget>("StarCoreBillboard");
        Assert.Equal(1, billboard.Alpha);
        Game.Do(() => Game.Get<CameraModel>().InvokeFly(Game.Get<StarMediator>().GetDataFromSave(star)!.StarPosition + 60 * CameraGround.Right));
        Game.Tick(5);
        Assert.Equal(0, billboard.Alpha);
        Game.Play(4);
        Assert.Equal(1, billboard.Alpha);
    }

    [Fact]
    public void A_window_that_was_closed_without_a_choice_can_be_opened_again_from_the_same_place()
    {
        Game.Load(SceneTypeEnum.UI);
        var star = BeginWithCore(isCentre: true);
        Game.Fire(new StarCoreBillboardDiegeticActivateSignal { State = true, UID = star });
        Game.Tick(2);
        var billboard = Game.Scene(SceneTypeEnum.UI).Find<Widget>("StarCoreBillboard");
        Game.Press(billboard.Find<Button>("BuildButton"));
        Game.Play(0.5);
        Game.Fire(new CloseAllWindowsSignal());
        Game.Play(0.5);
        Assert.True(billboard.ActiveInTree);

        Game.Pay(ResourceTypeEnum.Tachyon, 10);
        Game.Do(() => Remnants.TryBuild(star, StructureTypeEnum.BlackHole, isPremium: true));
        Game.Tick(2);
        Assert.False(billboard.Active);
    }

    /// <summary>Follows the lesson about the first black hole until the player has built it for free.</summary>
    private void TakeGift()
    {
        Game.Load(SceneTypeEnum.UI);
        Game.Get<TutorialManager>().RemoveElementFromSave(TutorialTypeEnum.SupernovaRemnantBlackHoleTutorial);
        Game.Fire(new SupernovaRemnantWindowSignal { UID = BeginWithCore(isCentre: true) });
        Game.PlayUntil(() => Game.Get<HighlightModel>().IsOn);
        Game.Play(1);
        Game.Press(Game.FindWindow(WindowTypeEnum.SupernovaRemnantWindow).Object.Find("BlackHole")!.Find<Button>("ButtonPremium"));
    }

    private string BeginWithCore(bool isCentre)
    {
        var uid = isCentre ? _player.Region.UID : "star";
        if (isCentre) _player.Region.StarType = StructureTypeEnum.StarPopulationIII;
        _player.BuildStar(uid: uid);
        Game.Get<StarMediator>().GetDataFromSave(uid)!.CurrentStarState = StarStateEnum.StarCore;
        _player.Enter(uid);
        Game.Play(1);
        return uid;
    }
}
