/*
 * Tells apart two missions for the same structure, by the signals that they count. Progress 0
 * belongs to the mission to build and progress 1 to the mission to own.
 */
namespace Quenvell.Tests;

public sealed class StructureMissionsTest
{
    [Fact]
    public void New_structures_count_for_missions_to_build_and_to_own_them()
    {
        using var game = MissionVerbs.WithMissions(
            new MissionSO { MissionTypeEnum = MissionTypeEnum.BuildCorrect, TargetMissionValue = 3, TargetMissionStructureType = StructureTypeEnum.WhiteDwarf },
            new MissionSO
            {
                MissionTypeEnum = MissionTypeEnum.StructureOwning, TargetMissionValue = 3, TargetMissionStructureType = StructureTypeEnum.WhiteDwarf,
            });
        // The creation counts as owned but not as built by the player, even though IsBuilt is set.
        game.Fire(new StructureCreationSignal { UID = "first", StructureType = StructureTypeEnum.WhiteDwarf, IsBuilt = true });
        Assert.Equal((0, 1), (game.Progress(0), game.Progress(1)));

        // Only the white dwarf raises the mission to build, from 0 to 1. The neutron star is
        // another type, and neither build signal adds to what is owned.
        game.Fire(new StructureBuildSignal { StructureType = StructureTypeEnum.WhiteDwarf });
        game.Fire(new StructureBuildSignal { StructureType = StructureTypeEnum.NeutronStar });
        Assert.Equal((1, 1), (game.Progress(0), game.Progress(1)));
    }
}
