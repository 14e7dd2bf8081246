namespace Quenvell.Game;

/// <summary>Leads the player to space for missions about it, or first to what he lacks for the black hole that has to come before anything else.</summary>
public sealed class RegionSupplies(SpaceGoals goals, SupernovaRemnants remnants, FieldPlaces fields, ResourcesMediator wallet)
{
    public MissionPlace FindWork(MissionTypeEnum mission)
    {
        var space = new MissionPlace(LayerTypeEnum.Space, default);
        if (!goals.WaitsForBlackHole(mission)) return space;
        foreach (var (resource, amount) in remnants.GetPrice(StructureTypeEnum.BlackHole))
        {
            if (wallet.ReturnResourceValue(resource) < amount && fields.FindSource(resource) is { } source)
                return source.Lack == ResourceTypeEnum.None ? source with { Lack = resource } : source;
        }

        return space;
    }
}
