/*
 * Turns the open BuildCorrect mission into at most one promise. The mission names the building,
 * StructurePlaces supplies its unpaid site, and PriceOutlook turns the missing amounts into
 * seconds.
 */
namespace Quenvell.Game;

/// <summary>Announces when the player will have the resources for the building that a mission asks for.</summary>
public sealed class SitePromises(QuestManager quests, StructureManager structures, StructurePlaces places, PriceOutlook outlook) : IPromises
{
    public IEnumerable<Promise> FindPromises()
    {
        if (quests.FindOpen(MissionTypeEnum.BuildCorrect)?.TargetMissionStructureType is not { } building) return [];
        if (places.FindSite(building)?.Site is not { } site) return [];
        // A price of 100 with 30 delivered leaves 70. A fully delivered resource stays in the
        // result with 0.
        var missing = structures.GetMissing(building, site.Resources);
        var name = structures.GetBlueprint(building).StructureName;
        return
        [
            new Promise(PromiseKindEnum.Building, name, $"Takes {ResourceTexts.Tell(missing)}", outlook.SecondsToOwn(missing))
            {
                Building = building,
            },
        ];
    }
}
