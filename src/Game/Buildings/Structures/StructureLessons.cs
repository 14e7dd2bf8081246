namespace Quenvell.Game;

/// <summary>The player is shown a site that has opened, in the layer where it stands, and hears the lesson that has opened it.</summary>
internal sealed class StructureLessons(StructureManager structures, StructureSitesSO sites, GameECSViewsManager views) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        foreach (var (structure, site) in sites.Sites)
        {
            if (site.LayerType != views.CurrentLayerType || !structures.IsStructureUnlocked(structure)) continue;
            if (site.OpenedByTutorial is { } opening) due.Add(opening);
            if (site.Lesson is { } lesson) due.Add(lesson);
        }
    }
}
