namespace Quenvell.Game;

/// <summary>Tells where things are in the player's universe, and what opens them.</summary>
public sealed class GuideDirections(
    GuideTopicsSO topics, StructureSitesSO sites, StructureManager structures, StructurePlaces buildings, PriceProgress priceProgress, QuestManager quests,
    ErrandPlaces places, WayToPlace way, GameECSViewsManager views, PlayerManager player, SignalBus signalBus)
{
    private const float Far = 160;

    private static readonly string[] Sides = ["right", "upper right", "", "upper left", "left", "lower left", "", "lower right"];

    /// <summary>Text such as "In space", which begins a sentence.</summary>
    public static string TellLayer(LayerTypeEnum layer) => layer switch
    {
        LayerTypeEnum.QGP => "On the Planck scale",
        LayerTypeEnum.Atom => "Among the atoms",
        LayerTypeEnum.Space => "In space",
        _ => "",
    };

    /// <summary>Empty for something that has no place.</summary>
    public string TellPlace(GuideTopic topic)
    {
        if (sites.Sites.GetValueOrDefault(topic.Structure) is { } site)
            return $"{site.StructureName}? {TellLayer(site.LayerType)}, {TellWay(site.Position, "the singularity")}.";
        return FindPlace(topic) is { } place && place.Layer == views.CurrentLayerType
            && player.GetPlayerPosition() is { } here
                ? $"{topic.Where} The next one is {TellWay(place.Position - here, "you")}."
                : topic.Where;
    }

    /// <summary>Returns what closes the windows and takes the player to the subject, or null while it has no place.</summary>
    public Action? FindWay(GuideTopic topic) => FindPlace(topic) is not { } place ? null : () =>
    {
        signalBus.Fire<CloseAllWindowsSignal>();
        way.Take(place);
    };

    /// <summary>What the player has to do before the subject is available. Empty if it is available.</summary>
    public string TellOpening(GuideTopic topic) =>
        topic.Structure == StructureTypeEnum.None ? TellOpening(topic.OpenedBy, "That") : TellOpening(topic.Structure, topic.OpenedBy);

    /// <summary>What the player has to do before a building can stand, or what its site lacks. Empty once the building stands.</summary>
    public string TellOpening(StructureTypeEnum structure, MissionIDTypeEnum orElse = MissionIDTypeEnum.None)
    {
        if (structures.IsStructureBuilt(structure)) return "";
        if (!structures.IsStructureUnlocked(structure)) return TellOpening(sites.Sites[structure].OpenedByMission ?? orElse, "That");
        return priceProgress.TellMissing(structure) is { Length: > 0 } missing ? $"Its site is open. {missing}." : "Its site is open.";
    }

    /// <summary>What opens the layer where a resource is found, or else the fields that make the resource there. Empty if both are open.</summary>
    public string TellOpening(LayerTypeEnum layer, ResourceTypeEnum resource)
    {
        var journey = topics.Topics.Find(topic => topic.Layer == layer && layer != LayerTypeEnum.None);
        if (journey is not null && TellOpening(journey.OpenedBy, "The way there") is { Length: > 0 } opening) return opening;
        return HotSpotResourceUtils.FindField(resource) is (_, HotSpotFieldTypeEnum.Magnetic)
            && topics.Topics.Find(static topic => topic.Goal == MissionTypeEnum.RefuelGluonField) is { } field ? TellOpening(field) : "";
    }

    private MissionPlace? FindPlace(GuideTopic topic) => topic.Goal != MissionTypeEnum.None
        ? places.Find(new Errand(topic.Goal))
        : buildings.FindBuilding(topic.Structure) ?? buildings.FindSite(topic.Structure);

    private string TellOpening(MissionIDTypeEnum opening, string what)
    {
        if (quests.GetMissionByType(opening) is not { IsClaimed: false } mission) return "";
        var list = quests.GetQuestDataList();
        var ahead = list.FindIndex(quest => quest.MissionDataList.Contains(mission))
            - list.FindIndex(static quest => !quest.Claimed);
        var (when, where) = ahead > 0 ? ($" in {ahead + 1} chapters,", "") : ("", ", in this chapter");
        return $"{what} opens{when} with the reward for \"{mission.Settings.MissionTitle}\"{where}.";
    }

    /// <summary>Text such as "far to the upper left of you".</summary>
    internal static string TellWay(Vector3 way, string from)
    {
        var (right, ahead) = (Vector3.Dot(way, CameraGround.Right), Vector3.Dot(way, CameraGround.Ahead));
        var eighth = (int)MathF.Round(MathF.Atan2(ahead, right) / MathF.Tau * Sides.Length) & (Sides.Length - 1);
        var side = Sides[eighth] is { Length: > 0 } name ? $"to the {name} of {from}"
            : ahead > 0 ? $"above {from}"
            : $"below {from}";
        return way.Length() > Far ? $"far {side}" : side;
    }
}
