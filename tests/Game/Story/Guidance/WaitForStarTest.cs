/*
 * Checks where the quest button and the guided way lead while a star burns and its explosion is
 * awaited. The constructor sets up the story, adds three star regions and lights the first, so
 * each test starts with one burning star and two regions still unlit. The tests then change what
 * the player owns, carries or has running as a booster, let the game play for a few seconds and
 * read the goal. Play has to come between the change and the check, since the goal is expected to
 * follow as the game runs.
 */
using static Quenvell.Data.QuestTypeEnum;

namespace Quenvell.Tests;

/// <summary>What the quest button offers while the star that brings the first planet burns.</summary>
public sealed class WaitForStarTest : IDisposable
{
    private readonly PlayerInWorld _player = new(
        BegunStory.NewGame(BegunStory.QuestsBefore(quest_the_first_planet), MissionIDTypeEnum.Quest012Mission01));

    public WaitForStarTest()
    {
        var regions = Game.Get<StarburstRegionManager>();
        regions.GetDataFromSave()[0].StarburstRegionState = StarburstRegionStateEnum.Small;
        // The centres lie 3000 apart along x, at 3000, 6000 and 9000, and the area number is what
        // `Light` later finds a region by.
        for (var area = 1; area <= 3; area++)
        {
            var place = new Vector3(3000 * area, 0, 3000);
            Game.Do(() => regions.AddCentre(GalaxySectorData.FirstUID, area, place));
        }

        Light(area: 1);
    }

    private PlayedGame Game => _player.Game;

    private ShownGoal Shown => Game.Get<QuestGoalFinder>().Find();

    public void Dispose() => _player.Dispose();

    [Fact]
    public void The_player_is_led_to_a_free_region_only_if_they_can_easily_pay_and_a_mission_needs_it()
    {
        Game.Show(LayerTypeEnum.Space);
        Game.Play(4);
        Assert.Contains(" explodes in ", Shown.Note, StringComparison.Ordinal);
        Assert.Null(Shown.Begin); // Nothing can be done at the star, nor at a black hole.

        // The same scene gave no way to begin a moment ago; only the player's wealth changes here,
        // so it alone must bring up the far region.
        Game.Pay(ResourceTypeEnum.Hydrogen, 1_000_000);
        Game.Pay(ResourceTypeEnum.Helium, 1_000_000);
        Game.Play(4);
        Assert.Equal("Meanwhile, light a star in a far region", Shown.Note);
        Assert.Matches(@"^\d+m( \d+s)?$", Shown.TimeLeft); // The star itself isn't forgotten.
        Assert.Equal("Free region", Game.Get<GuidedWay>().Goal?.Name);
        Assert.NotNull(Shown.Begin);

        // Area 3 is still unlit and the player still rich, yet the hint must go: a second star is
        // all that is wanted.
        Light(area: 2);
        Game.Play(4);
        Assert.DoesNotContain("far region", Shown.Note, StringComparison.Ordinal);
    }

    /// <summary>
    /// With 100 seconds left there is time to gather more, so fields come first; with 14, of which
    /// 2 are played before the check, the 20 quarks must go home.
    /// </summary>
    [Theory]
    [InlineData(100, "Booster runs: fill your storage")]
    [InlineData(14, "Bring your load home")]
    public void While_a_booster_runs_the_quest_button_leads_to_fields_and_home(double seconds, string goal)
    {
        _player.FlyTo(new Vector3(100, 0, 0));
        Game.Carry(ResourceTypeEnum.Quark, 20);
        Game.Fire(new RegisterTimeSignal { UID = nameof(ResourceTypeEnum.Boost10), Id = CompletedActionTypeEnum.Boost, Duration = seconds });
        Game.Play(2);
        Assert.Equal(goal, Game.Get<GuidedWay>().Goal?.Name);
        Assert.NotNull(Shown.Begin);
    }

    [Fact]
    public void A_booster_keeps_nobody_from_the_explosion_that_they_wait_for()
    {
        // Plays up to 50 seconds before the next star ends. The booster lasts 300 seconds and so
        // outlives the explosion, but the way must still lead to space and not to the fields or
        // home.
        Game.Play(Game.Get<StarHarvest>().FindNextEnd(static _ => true)!.CountSeconds() - 50);
        Game.Carry(ResourceTypeEnum.Quark, 20);
        Game.Fire(new RegisterTimeSignal { UID = nameof(ResourceTypeEnum.Boost10), Id = CompletedActionTypeEnum.Boost, Duration = 300 });
        Game.Play(2);
        Assert.Equal(LayerTypeEnum.Space, Game.Get<GuidedWay>().Goal?.NextLayer);
    }

    /// <summary>
    /// Only the middle case calls: at 100 seconds there is no hurry yet, at 30 the way home still
    /// fits in, and at 5 it doesn't.
    /// </summary>
    [Theory]
    [InlineData(100, false)]
    [InlineData(30, true)]
    [InlineData(5, false)] // They would come too late.
    public void A_booster_calls_the_player_home_from_space_while_it_can_still_multiply_their_load(double seconds, bool isCalled)
    {
        Game.Show(LayerTypeEnum.Space);
        // Half of the storage is carried, so there is a load worth multiplying; without one, the
        // cases would not test the time alone.
        Game.Carry(ResourceTypeEnum.Hydrogen, Game.Get<PlayerStorageManager>().PlayerStorageCapacity / 2);
        Game.Fire(new RegisterTimeSignal { UID = nameof(ResourceTypeEnum.Boost10), Id = CompletedActionTypeEnum.Boost, Duration = seconds });
        Game.Play(1);
        Assert.Equal(isCalled, Game.Get<GuidedWay>().Goal?.Name == "Bring your load home");
    }

    /// <summary>
    /// Changes the region in the save first and fires the build signal afterwards, so that whoever
    /// handles the signal finds the state and star type already in place. The signal repeats the
    /// region's own values, which keeps both in agreement. An area that was not added in the
    /// constructor ends in a null reference.
    /// </summary>
    private void Light(int area)
    {
        var region = Game.Get<StarburstRegionManager>().GetDataFromSave().Find(region => region.Area == area)!;
        (region.StarburstRegionState, region.StarType) = (StarburstRegionStateEnum.ConfigurationDone, StructureTypeEnum.StarPopulationIIBlueStraggler);
        Game.Fire(new StructureBuildSignal
        {
            UID = region.UID,
            ParentUID = region.ParentUID,
            StructureGroupType = StructureGroupTypeEnum.Star,
            StructureType = region.StarType,
            WorldPosition = region.WorldPosition,
        });
    }
}
