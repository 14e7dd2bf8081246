namespace Quenvell.Game;

/// <summary>
/// Finds the goals that lead from the player's current place to their next work. If the work is in another layer, the goal is the journey there. Low health and
/// a nearly full storage come first, but the storage doesn't matter if the work needs no room or the load gives way to it.
/// </summary>
public sealed class MissionGoals(
    NextWork work, WorkAtHand atHand, BoostedWork boosted, GuidedWay way, Journeys journeys, SpaceGoals space, ErrandGoals errandGoals, SpaceSupplies supplies,
    HealingPlaces healing, PlayerStorageManager storage, GameECSViewsManager views)
{
    private static readonly WayGoal Unloading =
        new("Bring your load home", "crate", Vector3.Zero, Radius: MissionPlace.SingularityRadius, IsStop: true);

    private static readonly WayGoal Healing = new("Health is low", "heart", Vector3.Zero, IsStop: true);

    private static readonly WayGoal Full = Unloading with { Name = "Fly home to unload" };
    private static readonly WayGoal NearlyFull = Unloading with { Name = "Hardly any room: fly home" };

    public List<WayGoal> Find() => Find(work.FindAim());

    /// <summary>Before the player leaves a star, they take its core if nothing else is left to do there.</summary>
    internal List<WayGoal> Find(Errand? aim) =>
        FindGoals(aim) is var goals && goals is [{ Leave: not null }, ..] && space.FindReadyCore() is { } core ? [core] : goals;

    private List<WayGoal> FindGoals(Errand? aim)
    {
        var next = aim is { } wanted ? work.LeadTo(wanted) : null;
        if (FindStop(next) is { } stop) return [stop];
        if (aim is not { } awaited) return [];
        if (atHand.Find(awaited) is not null && !boosted.IsBefore(awaited)) return [];
        if (next is null && work.FindEndingStar(awaited) is { } star) return [space.WayTo(star)];
        if (next is not var (errand, place) || place.IsAnywhere) return [];
        var goals = FindGoals(errand, place);
        return errand.IsMeanwhile ? goals.ConvertAll(goal => goal.IsStop ? goal : goal with { Meanwhile = errand.Title }) : goals;
    }

    private List<WayGoal> FindGoals(Errand errand, MissionPlace place)
    {
        var layer = views.CurrentLayerType;
        if (place.IsSingularity && layer != LayerTypeEnum.Space) return [Unloading]; // Each quantum layer has one.
        if (place.Layer != layer) return [journeys.Find(errand, place)];
        return layer == LayerTypeEnum.Space ? FindInSpace(errand, place) : [GoalAt(place, errand)];
    }

    /// <summary>Returns the place where the player has to be healed or to unload before the next work. Null if they can go there at once.</summary>
    private WayGoal? FindStop((Errand Errand, MissionPlace Place)? next)
    {
        if (healing.FindUrgent(next?.Place, way.IsTaken) is { } pod)
            return Healing with { Place = pod.Position, Radius = pod.Radius, Task = $"med pod, {healing.TellPrice()}" };
        if (boosted.CallsHome) return journeys.To(LayerTypeEnum.Atom) with { Name = Unloading.Name, IsStop = true };
        if (views.CurrentLayerType != LayerTypeEnum.Space && storage is { IsNearlyFull: true, HasRoomForPreferred: false } && NeedsRoom(next))
            return storage.FreeSpace == 0 ? Full : NearlyFull;
        return null;
    }

    /// <summary>Returns what the player can do in space for the errand.</summary>
    private List<WayGoal> FindInSpace(Errand errand, MissionPlace place) =>
        place.Lack == ResourceTypeEnum.None ? supplies.GatherFirst(errandGoals.Find(errand)) : supplies.Find(place.Lack, place.Missing);

    private static WayGoal GoalAt(MissionPlace place, Errand errand)
    {
        var isLacking = place.Lack != ResourceTypeEnum.None;
        return new WayGoal(
            isLacking ? TellLack(errand, place) : place.FirstStep ?? errand.Title, isLacking ? "crate" : MissionSigns.For(errand.Kind), place.Position,
            Radius: place.Radius, NeedsRoom: !isLacking && !place.IsGathered && BringsHome(errand))
        {
            Rest = place.Rest,
            Site = place.Site,
            IsGathered = place.IsGathered,
        };
    }

    private static bool NeedsRoom((Errand Errand, MissionPlace Place)? work) =>
        work is not var (errand, place) || !place.TakesAnyLoad || place.Lack != ResourceTypeEnum.None || BringsHome(errand);

    private static bool BringsHome(Errand errand) =>
        errand.Kind is MissionTypeEnum.ResourceType or MissionTypeEnum.CollectResourceToStorage && !Shortages.CanCatch(errand.Resource);

    /// <summary>Names the missing resource. What the resource is for is left out if the quest button already shows the mission.</summary>
    private static string TellLack(Errand errand, MissionPlace place)
    {
        var lack = ResourceTexts.NameOf(place.Lack, 2);
        if (place is { Arrival: { } time, FirstStep: { } pastime }) return $"{StringUtils.Capitalize(lack)} {time}: {StringUtils.Uncapitalize(pastime)}";
        if (place.FirstStep is { } step) return $"{StringUtils.Capitalize(lack)}: {step.ToLowerInvariant()}";
        if (place.Use is not null) return StringUtils.Capitalize(place.TellLack());
        return errand.Mission != MissionIDTypeEnum.None || errand.Title.Length == 0 ? $"Get more {lack}" : $"{errand.Title}: {lack}";
    }
}
