namespace Quenvell.Game;

/// <summary>Starts the lessons that show the player the building sites in the current layer that have opened.</summary>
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
