namespace Quenvell.Game;

/// <summary>Where the player gathers what the present epoch still wants.</summary>
internal sealed class EpochSupplies(
    GameProgressManager progress, ResourcesMediator resources, PlayerStorageManager storage, FieldPlaces fields, GameECSViewsManager views)
{
    /// <summary>The singularity for who carries enough. No special place once he owns all of it, since the epochs are filled from anywhere.</summary>
    public MissionPlace Find()
    {
        foreach (var (resource, amount) in progress.GetMissingResources())
        {
            var missing = amount - resources.ReturnResourceValue(resource);
            if (missing > 0 && storage.GainAtHome(resource) >= missing) return MissionPlace.Singularity(views.CurrentLayerType);
            if (missing > 0 && fields.FindMissing(resource, amount) is { } source) return source;
        }

        return new MissionPlace(LayerTypeEnum.None, default);
    }
}
