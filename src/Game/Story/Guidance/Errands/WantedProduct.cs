namespace Quenvell.Game;

/// <summary>Finds the product that the player needs next, so that machines can offer it first.</summary>
public sealed class WantedProduct(
    MissionGuide guide, ErrandPlaces places, QuestManager quests, PeopleErrands errands, LooseEnds ends, TownWishes wishes, BlueprintManager blueprints,
    Savings savings, ResourcesMediator wallet, WayToPlace way)
{
    /// <summary>
    /// Returns the product and how much of it is missing, also for other open missions that take it. Null if the player needs no product next.
    /// </summary>
    public (ResourceTypeEnum Resource, int Missing)? Find()
    {
        var next = FindForStory();
        return way.Order is not { } order || (order.Missing == 0 && order.Resource == next?.Resource) ? next : (order.Resource, order.Missing);
    }

    private (ResourceTypeEnum Resource, int Missing)? FindForStory()
    {
        if (FindNext() is not var (resource, missing)) return null;
        var taken = savings.Of(resource) + (quests.Counts(MissionTypeEnum.CivilizationTask) ? wishes.CountWanted(resource) : 0);
        return (resource, Math.Max(missing, int.CreateSaturating(Math.Ceiling(taken - wallet.ReturnResourceValue(resource)))));
    }

    private (ResourceTypeEnum Resource, int Missing)? FindNext()
    {
        var next = guide.FindNext();
        if (next is null && quests.IsStoryTold && FindMaking(ends.Find().Errand) is { } making) return (making.Resource, making.Amount);
        var mission = next?.Settings;
        var kind = mission?.MissionTypeEnum ?? MissionTypeEnum.CreateCivilization;
        // Missions about peoples need what one of the peoples asks for.
        if (kind is MissionTypeEnum.CreateCivilization or MissionTypeEnum.CivilizationTask)
            return errands.FindFor(kind) is { Kind: MissionTypeEnum.ResourceType } errand ? (errand.Resource, errand.Amount) : null;
        // What a mission costs may have to be made first.
        if (mission is not null && places.Find(mission) is { Missing: > 0 } place && blueprints.FindRecipe(place.Lack) is not null)
            return (place.Lack, (int)Math.Ceiling(place.Missing));
        return mission is { MissionTypeEnum: MissionTypeEnum.ResourceType }
            ? (mission.TargetMissionResourceType, mission.TargetMissionValue - next!.CurrentTargetMissionValue)
            : null;
    }

    /// <summary>
    /// Returns what must be made for the loose end that the quest button names, or null. The one about metropolises needs what one of the towns wishes for.
    /// </summary>
    private Errand? FindMaking(Errand? aim)
    {
        var step = aim is { IsForMetropolis: true } growth ? errands.FindFor(growth.Kind, isForMetropolis: true) : aim;
        return step is { Kind: MissionTypeEnum.ResourceType, Amount: > 0 } ? step : null;
    }
}
