namespace Quenvell.Game;

/// <summary>Knows what another star would be good for. Each one makes the next dearer, so the player isn't sent to light one for nothing.</summary>
public sealed class StarUses(
    BlackHoleMediator blackHoles, BlackHoleUpgrades growth, StarMediator stars, SupernovaRemnants remnants, QuestManager quests)
{
    /// <summary>With fewer free orbits than this, the player soon needs another star for their planets.</summary>
    private const int FewOrbits = 5;

    /// <summary>Returns a text such as "A star for a black hole" about a star site. Empty if a star there is good for nothing in particular.</summary>
    public string Tell(StructureData site) =>
        blackHoles.GetDataFromSave().Find(site.BlackHoleUID, static (hole, uid) => hole.UID == uid) is not { } hole ? "A star waits"
        : !growth.IsGrown(hole) && stars.CountAround(hole) < growth.StarsNeeded ? "A star for a black hole"
        : site.StructureType != StructureTypeEnum.StarPopulationIII && remnants.CountFreeOrbits() < FewOrbits ? "A star for more planets"
        : IsForMission ? "A star for a mission"
        : "";

    private bool IsForMission =>
        quests.Counts(MissionTypeEnum.BuildStars) || quests.Counts(MissionTypeEnum.CollectStarCore) || quests.Counts(MissionTypeEnum.BuildSupernovaRemnants);
}
