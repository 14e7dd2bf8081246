namespace Quenvell.UI;

/// <summary>
/// Lists where a resource comes from, with a line for each way to get it, or a sentence if there is only one. Places that the player doesn't know yet are left
/// out, unless there are no others.
/// </summary>
public sealed class ResourceSources : SceneComponent
{
    /// <summary>If there are several lines, only the heading above them says this.</summary>
    private const string Beginning = "This Resource Can Be ";

    /// <summary>Width of the first column if there are several lines.</summary>
    private const float WidthOfWay = 130;

    [Content] private readonly Label _heading = null!;
    [Content] private readonly ItemList _ways = null!;

    private ResourcesDetailsSO _resources = null!;
    private QuestMediator _quests = null!;
    private CivilizationMediator _civilizations = null!;

    public void Init(ResourcesDetailsSO resources, QuestMediator quests, CivilizationMediator civilizations) =>
        (_resources, _quests, _civilizations) = (resources, quests, civilizations);

    /// <summary>Returns false if there is nothing to show.</summary>
    public bool Show(ResourceDetailsWindowSO? details)
    {
        var all = details?.ResourceDetailsContainer ?? [];
        var sources = all.FindAll(source => IsKnown(source.ResourceDetailPlaceEnum)) is { Count: > 0 } known ? known : all;
        var ways = sources.GroupBy(static source => source.ResourceDetailsMessageEnum, static source => source.ResourceDetailPlaceEnum).ToArray();
        _heading.Active = ways.Length > 1;
        _ways.Show<Widget, IGrouping<ResourceDetailsMessageEnum, ResourceDetailPlaceEnum>>(ways, (line, way) =>
        {
            var (name, places) = (line.Find<Label>("Way"), line.Find<Label>("Places"));
            var sentence = StringUtils.ToReadableFormatWithSpaces($"{way.Key}");
            name.Active = _heading.Active;
            name.Text = name.Active ? sentence[Beginning.Length..] : "";
            places.Margin = new Edges(_heading.Active ? WidthOfWay : 0, 0, 0, 0);
            places.Text = (_heading.Active ? "" : $"<color=#BCBCBC>{sentence}</color> ") + string.Join(", ", way.Select(ResourceTexts.NameOf));
        });
        return Object.Active = sources.Count > 0;
    }

    private bool IsKnown(ResourceDetailPlaceEnum place)
    {
        foreach (var people in _civilizations.GetCivilizationSettings().Keys)
            if ($"{place}".Equals($"{people}Civilization", StringComparison.OrdinalIgnoreCase)) return _civilizations.HasTown(people);
        return !_resources.KnownPlaces.TryGetValue(place, out var opening) || _quests.IsClaimed(opening);
    }
}
