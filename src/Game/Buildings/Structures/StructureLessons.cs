namespace Quenvell.Game;

/// <summary>The player is shown a site that has opened, in the layer where it stands.</summary>
internal sealed class StructureLessons(StructureManager structures, StructureSitesSO sites, GameECSViewsManager views) : ITutorialReason
{
    public IEnumerable<TutorialTypeEnum> FindDue()
    {
        foreach (var (structure, site) in sites.Sites)
        {
            if (site.Lesson is { } lesson && site.LayerType == views.CurrentLayerType && structures.IsStructureUnlocked(structure)) yield return lesson;
        }
    }
}
