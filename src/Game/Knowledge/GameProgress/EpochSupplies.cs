namespace Quenvell.Game;

/// <summary>Finds where the player gathers what the current epoch still needs.</summary>
internal sealed class EpochSupplies(
    GameProgressManager progress, ResourcesMediator wallet, PlayerStorageManager storage, FieldPlaces fields, RareSupplies rare, GameECSViewsManager views)
{
    /// <summary>
    /// Returns the singularity if the player carries enough, and no special place if they own everything, since epochs can be filled from anywhere. What no
    /// field yields comes last, and may take a while.
    /// </summary>
    public MissionPlace Find()
    {
        var (rarities, price) = (new Dictionary<ResourceTypeEnum, int>(), new Dictionary<ResourceTypeEnum, int>());
        foreach (var (resource, amount) in progress.GetMissingResources())
        {
            price[resource] = (int)Math.Ceiling(amount);
            var missing = amount - wallet.ReturnResourceValue(resource);
            if (missing > 0 && storage.GainAtHome(resource) >= missing) return MissionPlace.Singularity(views.CurrentLayerType);
            if (missing > 0 && fields.FindMissing(resource, amount) is { } source) return source;
            if (missing > 0) rarities[resource] = price[resource];
        }

        return rarities.Count > 0 ? rare.Find(rarities, price) : new MissionPlace(LayerTypeEnum.None, default);
    }
}
