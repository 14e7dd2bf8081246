/*
 * These tests play whole games that hold one quest made by MissionVerbs.WithMissions and drive it
 * with the signals the real game sends. Each test fires signals, then reads the missions' progress
 * by index through game.Progress, or their state through QuestMediator. The MissionSO objects stay
 * shared between test and game, so a test can change the settings between two runs and use Restart
 * to see how saved progress meets them.
 */
namespace Quenvell.Tests;

public sealed class MissionProgressTest
{
    [Fact]
    public void Earning_spending_catching_and_levels_count_for_their_missions()
    {
        var quarks = ResourceTypeEnum.Quark;
        using var game = MissionVerbs.WithMissions(
            new() { MissionTypeEnum = MissionTypeEnum.ResourceType, TargetMissionValue = 100, TargetMissionResourceType = quarks },
            new() { MissionTypeEnum = MissionTypeEnum.Spend, TargetMissionValue = 100, TargetMissionResourceType = quarks },
            new() { MissionTypeEnum = MissionTypeEnum.CollectResourceToStorage, TargetMissionValue = 100, TargetMissionResourceType = quarks },
            new() { MissionTypeEnum = MissionTypeEnum.Exp, TargetMissionValue = 3 });
        // The nucleons are noise: the missions name quarks as their resource, so only the 50 may
        // count as earned.
        game.Fire(ResourcesSignal.Add(new() { [quarks] = 50, [ResourceTypeEnum.Nucleon] = 7 }));
        // A negative amount counts for the Spend mission as a positive 40 and takes nothing from
        // the 50 already earned.
        game.Fire(ResourcesSignal.Add(new() { [quarks] = -40 }));
        game.Fire(new PlayerStorageCollectSignal { Resources = new() { [quarks] = 12, [ResourceTypeEnum.Nucleon] = 7 } });
        // The first requirement is exactly enough for one level, and the Exp mission counts
        // levels, not points, so it shows 1.
        game.Fire(new ExperienceSignal { Experience = game.Get<LevelProgressSO>().LevelRequirements[0] });
        Assert.Equal([50, 40, 12, 1], Enumerable.Range(0, 4).Select(game.Progress));
    }

    [Fact]
    public void A_mission_stops_at_its_goal_and_says_so_once()
    {
        using var game = MissionVerbs.WithMissions(new MissionSO
        {
            MissionTypeEnum = MissionTypeEnum.ResourceType,
            TargetMissionValue = 5,
            TargetMissionResourceType = ResourceTypeEnum.Quark,
        });
        var reached = game.Listen<MissionCompleteSignal>();
        // The second amount would overflow an int if it were simply added to the 4, so the 5
        // proves that progress is capped. The third arrives after the goal and must not announce
        // it again.
        foreach (var amount in (int[])[4, int.MaxValue, 4]) game.Fire(ResourcesSignal.Add(new() { [ResourceTypeEnum.Quark] = amount }));
        Assert.Equal((5, MissionIDTypeEnum.Quest001Mission01), (game.Progress(), Assert.Single(reached).MissionIdType));
    }

    [Fact]
    public void A_mission_that_a_new_version_has_made_shorter_is_complete_if_enough_was_done()
    {
        var mission = new MissionSO { MissionTypeEnum = MissionTypeEnum.RefuelGluonField, TargetMissionValue = 6 };
        using var game = MissionVerbs.WithMissions(mission);
        for (var i = 0; i < 5; i++) game.Fire(new GluonFieldFillSignal());
        // Progress is 5 of 6 here. Lowering the goal to 4 sends no signal, so the restart has to
        // notice that 5 is enough.
        mission.TargetMissionValue = 4;
        game.Restart();
        Assert.True(game.Get<QuestMediator>().GetQuests()[0].MissionDataList[0].IsCompleted);
    }

    [Fact]
    public void Numbers_and_equations_that_were_found_before_their_mission_count()
    {
        using var game = MissionVerbs.WithMissions(
            new() { MissionTypeEnum = MissionTypeEnum.UnlockVantor, TargetMissionValue = 1, VantorNumberEnum = VantorNumberEnum.First_vantor_number },
            new() { MissionTypeEnum = MissionTypeEnum.UnlockVantor, TargetMissionValue = 1, VantorNumberEnum = VantorNumberEnum.Second_vantor_number },
            new() { MissionTypeEnum = MissionTypeEnum.ClaimEquation, TargetMissionValue = 1, EquationID = "0" },
            new() { MissionTypeEnum = MissionTypeEnum.UnlockVantor, TargetMissionValue = 2, VantorNumberEnum = VantorNumberEnum.Second_vantor_number },
            new() { MissionTypeEnum = MissionTypeEnum.ClaimEquation, TargetMissionValue = 2, EquationID = "2" }); // The two equations up to this one.
        game.Fire(new ClaimVantorNumberDebugSignal());
        // Setting the flag sends no signal by itself, so the QuestProgressSignal below makes the
        // missions look again.
        game.Get<EquationManager>().EquationDataList[0].IsClaimed = true;
        game.Fire(new QuestProgressSignal());
        // One number is found. Mission 3 counts the numbers up to the second one and gets 1 of 2,
        // while mission 1 wants the second itself and stays at 0. Mission 4 stays at 0 because
        // equation "0" is not one of its two.
        Assert.Equal([1, 0, 1, 1, 0], Enumerable.Range(0, 5).Select(game.Progress));
        // Ticks before and after the restart give the game chances to count the same number twice;
        // mission 3 must stay at 1.
        game.Tick();
        game.Restart();
        game.Tick();
        Assert.Equal(1, game.Progress(3));
    }
}
