namespace Quenvell.Game;

/// <summary>Where the player gathers what the present epoch still wants.</summary>
internal sealed class EpochSupplies(GameProgressManager progress, ResourcesMediator resources, FieldPlaces fields)
{
    /// <summary>No special place once he owns all of it, since the epochs are filled from anywhere.</summary>
    public MissionPlace Find()
    {
        foreach (var (resource, amount) in progress.GetMissingResources())
        {
            if (resources.ReturnResourceValue(resource) < amount && fields.FindSource(resource) is { } source)
                return source.Lack == ResourceTypeEnum.None ? source with { Lack = resource } : source;
        }

        return new MissionPlace(LayerTypeEnum.None, default);
    }
}
