namespace Quenvell.UI;

/// <summary>What leads to the next mission from where the player is. If that is another layer, the way there begins at the singularity.</summary>
public sealed class MissionGoals(MissionGuide guide, QuestManager quests, SpaceGoals space, GameECSViewsManager views, BlackHoleMediator blackHoles)
{
    private readonly List<WayGoal> _found = [];

    /// <summary>Good until the next question.</summary>
    public List<WayGoal> Find()
    {
        _found.Clear();
        if (guide.FindNext() is not { } next || quests.GetMissionFromSO(next.MissionIDTypeEnum) is not { } mission) return _found;
        var layer = views.CurrentLayerType;
        if (guide.FindPlace(mission) is not { } place) return _found;
        if (place.Layer != layer) AddWayTo(place.Layer > layer ? layer + 1 : layer - 1);
        else if (layer == LayerTypeEnum.Space) return space.FindFor(mission.MissionTypeEnum);
        else _found.Add(new WayGoal(mission.MissionTitle, MissionSigns.For(mission.MissionTypeEnum), place.Position));
        return _found;
    }

    /// <summary>In space a black hole has to stand there.</summary>
    private void AddWayTo(LayerTypeEnum layer)
    {
        if (views.CurrentLayerType != LayerTypeEnum.Space || blackHoles.GetDataFromSave() is { Count: > 0 })
            _found.Add(new WayGoal("Travel to " + TravelButton.ScaleName(layer), "up", Vector3.Zero));
    }
}
