namespace Quenvell.UI;

/// <summary>What leads to the next mission from where the player is, and after the last one to other peoples. If that is another layer, the way there begins at the singularity.</summary>
public sealed class MissionGoals(
    MissionGuide guide, PeopleErrands errands, QuestManager quests, SpaceGoals space, FieldPlaces fields, PlayerManager player, GameECSViewsManager views, BlackHoleMediator blackHoles)
{
    /// <summary>So near to a field the player has arrived.</summary>
    private const float Nearness = 20;

    private readonly List<WayGoal> _found = [];
    private MissionIDTypeEnum _mission;
    private MissionPlace? _reached;

    /// <summary>Good until the next question.</summary>
    public List<WayGoal> Find()
    {
        _found.Clear();
        var (layer, next) = (views.CurrentLayerType, guide.FindNext());
        if ((next is null ? FindErrand(layer) : quests.GetMissionFromSO(next.MissionIDTypeEnum)) is not { } mission) return _found;
        if (ChoosePlace(mission) is not { } place) return _found;
        if (place.Layer != layer) AddWayTo(place.Layer > layer ? layer + 1 : layer - 1);
        else if (layer == LayerTypeEnum.Space) return space.FindFor(mission.MissionTypeEnum);
        else _found.Add(new WayGoal(mission.MissionTitle, MissionSigns.For(mission.MissionTypeEnum), place.Position));
        return _found;
    }

    /// <summary>What waits in space can be done at once, so it comes first.</summary>
    private MissionSO? FindErrand(LayerTypeEnum layer) =>
        !quests.GetQuestDataList().TrueForAll(static quest => quest.Claimed) || (layer == LayerTypeEnum.Space && space.FindWaiting().Exists(static goal => goal.Name != SpaceGoals.FreeOrbit))
            ? null
            : errands.Find();

    /// <summary>Keeps to one place until the player has been there. Then he is led to the next when that is nearer.</summary>
    private MissionPlace? ChoosePlace(MissionSO mission)
    {
        if (mission.MissionIDTypeEnum != _mission) _reached = fields.Destination = null;
        else if (HasArrived()) _reached = fields.Destination;
        if (fields.Destination == _reached) fields.Destination = null;
        _mission = mission.MissionIDTypeEnum;
        return fields.Destination = guide.FindPlace(mission);
    }

    private bool HasArrived() =>
        fields.Destination is { } place && place.Layer == views.CurrentLayerType && player.GetPlayerPosition() is { } here &&
        Vector3.Distance(here with { Y = 0 }, place.Position with { Y = 0 }) < Nearness;

    /// <summary>In space a black hole has to stand there.</summary>
    private void AddWayTo(LayerTypeEnum layer)
    {
        if (views.CurrentLayerType != LayerTypeEnum.Space || blackHoles.GetDataFromSave() is { Count: > 0 })
            _found.Add(new WayGoal("Travel to " + TravelButton.ScaleName(layer), "up", Vector3.Zero));
    }
}
