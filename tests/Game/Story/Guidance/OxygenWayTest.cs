/*
 * Plays the story mission that grows the universe and checks where the guided way leads a player
 * who is short of oxygen. Each test begins with TravelToSpace, which leaves 55 oxygen missing and
 * grants a chosen stock of hydrogen and helium. Press then stands for the quest button and lets
 * time pass, so a test advances by pressing and reads the outcome from Goal, Stars and the texts
 * for the errand Larger. xUnit creates a new instance for each test, so the game behind _player
 * starts afresh and Dispose ends it.
 */
using static Quenvell.Data.MissionIDTypeEnum;
using static Quenvell.Data.QuestTypeEnum;

namespace Quenvell.Tests;

/// <summary>The guided way to the oxygen that a larger universe costs. Only stars leave it, and a star costs atoms.</summary>
public sealed class OxygenWayTest : IDisposable
{
    private static readonly Errand Larger = new(MissionTypeEnum.ExpandArea);

    private readonly PlayerInWorld _player = new(BegunStory.NewGame(BegunStory.QuestsBefore(quest_playable_area), Quest008Mission01, Quest008Mission02));

    private PlayedGame Game => _player.Game;

    /// <summary>
    /// Read anew at each use, so it follows the game as it plays. It is null while the guided way
    /// has no goal.
    /// </summary>
    private WayGoal? Goal => Game.Get<GuidedWay>().Goal;

    private List<StarData> Stars => Game.Get<StarMediator>().GetDataFromSave();

    public void Dispose() => _player.Dispose();

    [Fact]
    public void The_player_builds_no_more_stars_than_they_need_and_is_led_to_what_these_leave()
    {
        TravelToSpace(hydrogen: 5000, helium: 2000);
        Assert.Equal("A star leaves oxygen", Goal?.Text);
        // The site's price matters for the helium test too: 160 helium covers one star at 150 and
        // leaves 10.
        Assert.Equal("500 hydrogen, 150 helium", Game.Get<SitePrices>().TellPayment(Goal!.Value.Site!));
        Assert.Equal("55 oxygen missing", Game.Get<ErrandTexts>().TellMissing(Larger));
        var quests = Game.Get<QuestManager>();
        var progress = Game.Get<ErrandTexts>().CountProgress(quests.GetMissionByType(Quest008Mission03)!);
        // The mission's bar must agree with the errand's text: it reaches as far as the oxygen
        // owned, and the gap to its target is the same 55.
        Assert.Equal((Game.Owned(ResourceTypeEnum.Oxygen), 55), (progress.Reach, progress.Target - progress.Reach));
        // Presses more often than needed. At 500 hydrogen and 150 helium a star, eight would take
        // 4000 and 1200, which the stock covers, so it is the need and not the price that stops
        // the building at three.
        for (var i = 0; i < 8; i++) Press();
        Assert.Equal(3, Stars.Count); // Each leaves 20 of the 55 missing.
        Assert.StartsWith("Ovandel explodes in ", Game.Get<ErrandTexts>().TellWait(Larger), StringComparison.Ordinal);

        // Jumps past the explosion, then plays on briefly so that the goal can change from waiting
        // to the core.
        Game.LetPass(TimeSpan.FromMinutes(4));
        Game.Play(5);
        Assert.StartsWith("Star core: ", Goal?.Text, StringComparison.Ordinal);
        var storage = Game.Get<PlayerStorageManager>();
        Game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = Stars[0].StarUID });
        Game.Play(5);
        Press();
        // Counts what the player carries, not what is in stock. One star leaves 20, so more would
        // be wrong, and the lower bound shows that the press gathered something.
        Assert.InRange(storage.GetLoad().GetValueOrDefault(ResourceTypeEnum.Oxygen), 5, 20);
        // Fills the rest of the storage with something the mission doesn't need, so that unloading
        // has to come before the next core.
        _player.Game.Carry(ResourceTypeEnum.Electron, storage.FreeSpace);
        Game.Play(1);
        Assert.Equal("Storage full: to the sector", Goal?.Text);
    }

    [Fact]
    public void The_player_is_led_to_the_atoms_that_another_star_lacks()
    {
        TravelToSpace(hydrogen: 5000, helium: 160);
        Game.Pay(ResourceTypeEnum.Electron, 1000);
        Game.Pay(ResourceTypeEnum.Nucleon, 1000);
        Press();
        Assert.Empty(Stars); // It takes nearly all helium, so the player first sees the price.
        // The second press accepts the price. The star will leave 20 of the 55 oxygen, so another
        // is needed, but only about 10 helium is left for it.
        Press();
        Assert.Single(Stars);
        Assert.Equal("Helium: travel to Atom", Goal?.Text);
        Assert.StartsWith("First you need ", Game.Get<ErrandTexts>().TellLack(Larger), StringComparison.Ordinal);
    }

    [Fact]
    public void What_the_player_does_meanwhile_never_looks_like_a_step_of_the_mission_and_is_not_asked_again_at_once()
    {
        TravelToSpace(hydrogen: 5000, helium: 2000);
        // A graviton in a gravity field and plenty of quarks give the player something useful to
        // do while the stars burn.
        Game.PutGraviton(Game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP)
            .First(static field => field.FieldType == HotSpotFieldTypeEnum.Gravity));
        Game.Pay(ResourceTypeEnum.Quark, 50_000);
        for (var i = 0; i < 8; i++) Press();
        Game.Load(SceneTypeEnum.UI);
        Game.Fire(new UnlockFeatureSignal { FeatureType = UITypeEnum.QuestButton, IsUnlocked = true });
        Game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Storage, new Lifetime());
        Game.Show(LayerTypeEnum.QGP);
        Game.Play(3);
        Press();
        var button = Game.Scene(SceneTypeEnum.UI).Find("QuestButton")!;
        // The suggestion takes the place of the mission's note, but the progress text must be
        // hidden, or the upgrade would look like part of the mission.
        Assert.Equal(("Meanwhile, a better graviton", false), (button.Find<Label>("NoteText").Text, button.Find<Label>("ProgressText").Active));

        // Once the upgrade is made, the note has to go back to the wait instead of suggesting
        // another upgrade straight away.
        Game.Fire(new GravitonUpgradeElementSignal { GUID = Game.Get<GravitonManager>().GravitonDataList[0].UID });
        Game.Play(3);
        Assert.StartsWith("Ovandel explodes in ", button.Find<Label>("NoteText").Text, StringComparison.Ordinal);
    }

    [Fact]
    public void In_the_last_minute_before_a_star_explodes_the_player_is_led_to_that_star()
    {
        TravelToSpace(hydrogen: 5000, helium: 2000);
        var field = Game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP)
            .First(static field => field.FieldType == HotSpotFieldTypeEnum.Gravity);
        Game.PutGraviton(field);
        Game.Pay(ResourceTypeEnum.Quark, 50_000);
        for (var i = 0; i < 8; i++) Press();
        Assert.Equal("Meanwhile, a better graviton: travel to Planck", Goal?.Text);
        // Skips the wait except for its last 60 seconds. With a wait of 200 seconds, 140 would
        // pass here, and the next step plays 5 more.
        Game.LetPass(TimeSpan.FromSeconds(Game.Get<ErrandPlaces>().Find(Larger)!.Value.Wait!.CountSeconds() - 60));
        Game.Play(5);
        // The text names the star that explodes next, so building the expected text from the
        // goal's name proves that the goal is that same star.
        Assert.StartsWith($"{Goal?.Name} explodes in ", Game.Get<ErrandTexts>().TellWait(Larger), StringComparison.Ordinal);
    }

    [Fact]
    public void Players_see_the_way_home_as_soon_as_they_carry_the_rest_even_beside_a_star()
    {
        TravelToSpace(hydrogen: 5000, helium: 2000);
        for (var i = 0; i < 8; i++) Press();
        Game.Load(SceneTypeEnum.UI);
        Game.LetPass(TimeSpan.FromMinutes(5));
        Game.Play(5);
        _player.FlyTo(Stars[0].StarPosition);
        Game.Play(1);
        Assert.StartsWith("Star core: ", Goal?.Text, StringComparison.Ordinal);
        // Carries exactly the missing 55 instead of paying it into the stock, so the oxygen counts
        // only after a flight home.
        _player.Game.Carry(ResourceTypeEnum.Oxygen, 55);
        Game.Play(12);
        Assert.Equal("You carry enough: fly home", Game.Get<ErrandTexts>().TellMissing(Larger));
        AssertShowsWayHome();

        // The view of the star's system opens billboards, which must not hide the way home.
        Game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = Stars[0].StarUID });
        Game.Play(12);
        Assert.True(Game.Get<OpenBillboards>().AreAnyOpen);
        AssertShowsWayHome();
    }

    [Fact]
    public void The_player_takes_a_core_before_they_are_led_away_from_it()
    {
        TravelToSpace(hydrogen: 5000, helium: 2000);
        for (var i = 0; i < 8; i++) Press();
        Game.LetPass(TimeSpan.FromMinutes(5));
        Game.Play(5);
        Game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = Stars[0].StarUID });
        Game.Play(5);
        Assert.NotEqual("Star core: take it", Goal?.Text);
        // Empties the star of its loose particles, as if the player had gathered them. Only then
        // does the goal become the core itself.
        Stars[0].PersistentParticlesToCollect.Clear();
        Game.Play(2);
        Assert.Equal(("Star core: take it", Stars[0].StarPosition), (Goal?.Text, Goal?.Place));
    }

    [Fact]
    public void A_journey_ends_beside_one_of_several_star_sites_before_the_player_pays_for_it()
    {
        TravelToSpace(hydrogen: 5000, helium: 2000);
        Game.Load(SceneTypeEnum.UI);
        // Starts a layer away, so that the press below has to begin a journey and can't build at
        // once.
        Game.Show(LayerTypeEnum.Atom);
        Game.Play(3);
        Press();
        Game.Play(20);
        Assert.Equal((LayerTypeEnum.Space, true), (Game.Get<GameECSViewsManager>().CurrentLayerType, Goal?.IsChoice));
        Assert.Empty(Stars);
        // The lower bound matters as well: the player stops short of the site, so they see the
        // choice and the price before the next press pays.
        Assert.InRange(Vector3.Distance(Goal!.Value.Place, _player.Place), 300, 700); // Beside the site.
        Press();
        Assert.Single(Stars);
    }

    /// <summary>
    /// Needs the UI scene, which the caller must have loaded.
    /// </summary>
    private void AssertShowsWayHome()
    {
        var sign = Game.Scene(SceneTypeEnum.UI).Find<Widget>("Signpost");
        Assert.Equal(("Fly home", true), (sign.Find<Label>("Name").Text, sign.Find<Widget>("Pin").ActiveInTree));
        Assert.NotNull(Game.Get<WayButtons>().Lit);
    }

    private void TravelToSpace(int hydrogen, int helium)
    {
        Game.Build(StructureTypeEnum.PlayableAreaStructure);
        // Pays the next level's oxygen less 55. If the level took 1000, the player would get 945.
        Game.Pay(ResourceTypeEnum.Oxygen, Game.Get<PlayableAreaManager>().NextLevelRequirements[ResourceTypeEnum.Oxygen] - 55);
        Game.Pay(ResourceTypeEnum.Hydrogen, hydrogen);
        Game.Pay(ResourceTypeEnum.Helium, helium);
        Game.Do(() => Game.Get<SpaceShortcuts>().MakeBlackHole());
        Game.Show(LayerTypeEnum.Space);
        Game.Play(3);
    }

    /// <summary>Presses the quest button, which flies the player to the next stop.</summary>
    private void Press()
    {
        // FindWay may return null, in which case the press does nothing but time still passes.
        // That lets tests press more often than there are steps.
        Game.Do(() => Game.Get<WorkAtHand>().FindWay()?.Invoke());
        Game.Play(8);
    }
}
