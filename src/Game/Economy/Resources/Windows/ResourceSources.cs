namespace Quenvell.UI;

/// <summary>
/// Lists where a resource comes from, with a line for each way to get it. Places that the player doesn't know yet are left out, unless there are no others.
/// </summary>
public sealed class ResourceSources : SceneComponent
{
    [Content] private readonly ItemList _ways = null!;

    [Service] private readonly ResourcesDetailsSO _resources = null!;
    [Service] private readonly QuestMediator _quests = null!;
    [Service] private readonly CivilizationMediator _civilizations = null!;

    /// <summary>Returns false if there is nothing to show.</summary>
    public bool Show(ResourceDetailsWindowSO? details)
    {
        var all = details?.ResourceDetailsContainer ?? [];
        var sources = all.FindAll(source => IsKnown(source.ResourceDetailPlaceEnum)) is { Count: > 0 } known ? known : all;
        var ways = sources.GroupBy(static source => source.ResourceDetailsMessageEnum, static source => source.ResourceDetailPlaceEnum).ToArray();
        _ways.Show<Widget, IGrouping<ResourceDetailsMessageEnum, ResourceDetailPlaceEnum>>(ways, static (line, way) =>
        {
            line.Find<Label>("Way").Text = NameOf(way.Key);
            line.Find<Label>("Places").Text = StringUtils.Capitalize(string.Join(", ", way.Select(ResourceTexts.NameOf)));
        });
        return Object.Active = sources.Count > 0;
    }

    private bool IsKnown(ResourceDetailPlaceEnum place)
    {
        foreach (var people in _civilizations.GetCivilizationSettings().Keys)
            if ($"{place}".Equals($"{people}Civilization", StringComparison.OrdinalIgnoreCase)) return _civilizations.HasTown(people);
        return !_resources.KnownPlaces.TryGetValue(place, out var opening) || _quests.IsClaimed(opening);
    }

    private static string NameOf(ResourceDetailsMessageEnum way) => way switch
    {
        ResourceDetailsMessageEnum.ThisResourceCanBeFoundIn => "Find it in",
        ResourceDetailsMessageEnum.ThisResourceCanBeProducedIn => "Make it in",
        ResourceDetailsMessageEnum.ThisResourceCanBeClaimedIn => "Claim it in",
        ResourceDetailsMessageEnum.ThisResourceCanBeProducedBy => "Made by",
        _ => "Get it from",
    };
}
