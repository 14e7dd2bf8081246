namespace Quenvell.Tests;

public sealed class StructureMissionsTest
{
    [Fact]
    public void What_is_built_or_owned_takes_its_missions_forward()
    {
        using var game = MissionVerbs.WithMissions(
            new MissionSO { MissionTypeEnum = MissionTypeEnum.BuildCorrect, TargetMissionValue = 3, TargetMissionStructureType = StructureTypeEnum.WhiteDwarf },
            new MissionSO
            {
                MissionTypeEnum = MissionTypeEnum.StructureOwning, TargetMissionValue = 3, TargetMissionStructureType = StructureTypeEnum.WhiteDwarf,
            });
        game.Fire(new StructureCreationSignal { UID = "first", StructureType = StructureTypeEnum.WhiteDwarf, IsBuilt = true });
        Assert.Equal((0, 1), (game.Progress(0), game.Progress(1)));

        game.Fire(new StructureBuildSignal { StructureType = StructureTypeEnum.WhiteDwarf });
        game.Fire(new StructureBuildSignal { StructureType = StructureTypeEnum.NeutronStar });
        Assert.Equal((1, 1), (game.Progress(0), game.Progress(1)));
    }
}
