namespace Quenvell.UI;

/// <summary>
/// What leads to the next mission from where the player is, and after the last one to a loose end. If that is another layer, he can go there wherever he is.
/// Before all that comes his health, and a load that leaves no room for more, unless the mission needs no room.
/// </summary>
public sealed class MissionGoals(
    MissionGuide guide, LooseEnds ends, PeopleErrands errands, Pastimes pastimes, QuestManager quests, SpaceGoals space, FieldPlaces fields,
    HealingPlaces healing, PlayerStorageManager storage, GameECSViewsManager views, SignalBus signalBus)
{
    private static readonly WayGoal Unloading =
        new("Unload at the singularity", "crate", Vector3.Zero, Radius: MissionPlace.SingularityRadius, IsStop: true);

    private MissionIDTypeEnum _mission;
    private MissionPlace? _reached;

    /// <summary>What the player has on his mind: the next mission, also as soon as it opens, or the loose end that he has chosen.</summary>
    internal (MissionIDTypeEnum Mission, bool IsOpen, GameManagerSavableFlagKeysEnum End) Subject
    {
        get
        {
            var mission = guide.FindNext() is { } next ? quests.GetMissionFromSO(next.MissionIDTypeEnum) : null;
            return (mission?.MissionIDTypeEnum ?? default, mission is not null && guide.HasPlace(mission), quests.FollowedEnd);
        }
    }

    public List<WayGoal> Find()
    {
        if (healing.FindUrgent() is { } pod) return [new WayGoal("Health is low: med pod", "heart", pod.Position, Radius: pod.Radius, IsStop: true)];
        var (layer, next) = (views.CurrentLayerType, guide.FindNext());
        var wanted = next is null ? FindErrand(layer) : quests.GetMissionFromSO(next.MissionIDTypeEnum)?.Errand;
        var work = wanted is { } first ? FindWork(next is null ? FindMaking(first) : FindStep(first)) : null;
        if (layer != LayerTypeEnum.Space && storage.FreeSpace == 0 && NeedsRoom(work)) return [Unloading];
        if (work is not var (errand, place) || place.Layer == LayerTypeEnum.None) return [];
        if (place.Layer != layer) return [WayTo(place.Layer, TellReason(errand, place.Lack))];
        if (layer != LayerTypeEnum.Space) return [GoalAt(place, errand)];
        return place.Lack == ResourceTypeEnum.None ? space.FindFor(errand.Kind, errand.IsForMetropolis) : space.FindSupplies(place.Lack, place.Missing);
    }

    /// <summary>"Hadron collider is idle": what the player can do while an errand has to wait. Nothing if the signpost knows of nothing.</summary>
    public string TellMeanwhile(Errand errand) => FindMeanwhile(errand)?.Title ?? "";

    /// <summary>The errand and its place, or while that has to wait another one. Null if nothing can be done at any one place.</summary>
    private (Errand Errand, MissionPlace Place)? FindWork(Errand errand)
    {
        if (errand.Kind == MissionTypeEnum.Exp) errand = errand with { Title = "Experience: fill your storage" }; // It counts when he brings it home.
        ForgetReached(errand.Mission);
        var place = guide.FindPlace(errand);
        if (place is { MustWait: true })
        {
            if (FindMeanwhile(errand) is not { } meanwhile) return null;
            (errand, place) = (meanwhile, guide.FindPlace(meanwhile));
        }

        fields.Destination = place;
        return place is { } found ? (errand, found) : null;
    }

    /// <summary>What can be done while an errand has to wait: first what pays some of what it waits for.</summary>
    private Errand? FindMeanwhile(Errand errand) => guide.FindPaying(errand) is { } paying ? FindStep(paying.Errand) : FindPastime();

    /// <summary>Who is in space stays there as long as something else waits.</summary>
    private Errand? FindPastime() => views.CurrentLayerType == LayerTypeEnum.Space && space.HasWork ? null : pastimes.Find();

    /// <summary>He is led to one field until he has been there. Then to the next when that is nearer.</summary>
    private void ForgetReached(MissionIDTypeEnum mission)
    {
        if (mission != _mission) _reached = fields.Destination = null;
        else if (fields.IsAtDestination) _reached = fields.Destination;
        if (fields.Destination == _reached) fields.Destination = null;
        _mission = mission;
    }

    private static WayGoal GoalAt(MissionPlace place, Errand errand)
    {
        if (place == MissionPlace.Singularity(place.Layer)) return Unloading;
        var isLacking = place.Lack != ResourceTypeEnum.None;
        return new WayGoal(
            isLacking ? TellLack(errand, place) : place.FirstStep ?? errand.Title, isLacking ? "crate" : MissionSigns.For(errand.Kind), place.Position,
            Radius: place.Radius, NeedsRoom: !isLacking && BringsHome(errand));
    }

    private static bool NeedsRoom((Errand Errand, MissionPlace Place)? work) =>
        work is not var (errand, place) || !place.TakesAnyLoad || place.Lack != ResourceTypeEnum.None || BringsHome(errand);

    private static bool BringsHome(Errand errand) =>
        errand.Kind is MissionTypeEnum.ResourceType or MissionTypeEnum.CollectResourceToStorage && !Shortages.CanCatch(errand.Resource);

    /// <summary>Each people wants something made or built before it comes, and so do those who are there.</summary>
    private Errand FindStep(Errand errand) => errand.Kind is MissionTypeEnum.CreateCivilization or MissionTypeEnum.CivilizationTask
        ? errands.FindFor(errand.Kind) ?? errand
        : errand;

    /// <summary>The same for a loose end, if something has to be made for it. Else it says best itself what it is about.</summary>
    private Errand FindMaking(Errand errand) =>
        errand is { Kind: MissionTypeEnum.CivilizationTask, Place: null }
        && errands.FindFor(errand.Kind, errand.IsForMetropolis) is { Kind: MissionTypeEnum.ResourceType } making
            ? making
            : errand;

    /// <summary>For what the player goes to another layer, unless it is the mission that he reads on the quest button.</summary>
    private static string TellReason(Errand errand, ResourceTypeEnum lack) =>
        lack != ResourceTypeEnum.None ? ResourceTexts.NameOf(lack, 2) : errand.Mission == MissionIDTypeEnum.None ? errand.Title : "";

    /// <summary>What it is for he reads on the quest button, if it is for a mission.</summary>
    private static string TellLack(Errand errand, MissionPlace place)
    {
        var lack = ResourceTexts.NameOf(place.Lack, 2);
        if (place.FirstStep is { } step) return $"{lack}: {step.ToLowerInvariant()}";
        return errand.Mission != MissionIDTypeEnum.None || errand.Title.Length == 0 ? $"Get more {lack}" : $"{errand.Title}: {lack}";
    }

    /// <summary>Only what the player has chosen, and what a people still wants that is nearly ready to come, go before what else waits in space.</summary>
    private Errand? FindErrand(LayerTypeEnum layer)
    {
        if (!quests.GetQuestDataList().TrueForAll(static quest => quest.Claimed)) return null;
        if (ends.ChosenErrand is { } chosen) return chosen;
        var errand = errands.Find() ?? pastimes.Find();
        if (layer != LayerTypeEnum.Space || errand is { Kind: MissionTypeEnum.CreateCivilization } or { IsForPay: true }) return errand;
        return space.HasWork ? null : errand;
    }

    /// <param name="layer">He travels there at once.</param>
    /// <param name="reason">Stands before it.</param>
    private WayGoal WayTo(LayerTypeEnum layer, string reason)
    {
        var isFar = Math.Abs(layer - views.CurrentLayerType) > 1; // No button of the singularity leads there.
        if (reason.Length == 0 && isFar) reason = "For your quest";
        var name = (reason.Length == 0 ? "Travel to " : $"{reason}: travel to ") + TravelButton.ScaleName(layer);
        var (isLarger, isInSpace) = (layer > views.CurrentLayerType, views.CurrentLayerType == LayerTypeEnum.Space);
        return new WayGoal(
            name, isLarger ? "up" : "down", Vector3.Zero,
            () => signalBus.Fire(new WormholeSignal { LayerToSwitch = layer, IsNextLayer = isLarger }),
            !isInSpace || space.IsOverSector, isInSpace ? 0 : MissionPlace.SingularityRadius)
        {
            NextLayer = layer,
            MustBeRead = reason.Length > 0,
        };
    }
}
