namespace Quenvell.Game;

/// <summary>Tells of a star, also of one that is still to be built, by what the player knows it from others, and what it will leave him.</summary>
public sealed class StarOutlook(Configurations configurations, StarConfigurationsSO kinds, LayersModel layers, SupernovaRemnants remnants)
{
    /// <summary>From here on the dust around it looks green.</summary>
    private const float Green = 0.675f;

    private readonly Dictionary<StructureTypeEnum, StarLook> _looks = configurations.Read<StarLooks>(StarLooks.Key).Stars;

    /// <summary>"Sapphire, in rose dust", as the star of that place will shine.</summary>
    public string TellLook(StructureTypeEnum star, Vector3 place)
    {
        var (tints, dust) = (_looks[star].Tints, StarTraits.Find(place, StarTrait.Dust) > Green ? "green" : _looks[star].Dust);
        return $"{tints[(int)(StarTraits.Find(place, StarTrait.Tint) * tints.Length)]}, in {dust} dust";
    }

    /// <summary>What it throws out in the end.</summary>
    public IEnumerable<ResourceTypeEnum> FindGifts(StarData star) =>
        kinds.Stars[star.StarType].ParticlesToSpawnUponExplosion.Keys.Select(particle => layers.ResourceTypeByParticleTypeLookup[particle]);

    /// <summary>"Leaves you a black hole and", before those gifts.</summary>
    public string TellEnd(StarData star)
    {
        var end = remnants.LeavesOnlyCore(star) ? "its core" : remnants.IsOffered(star.StarUID, StructureTypeEnum.BlackHole) ? "a black hole" : "a remnant";
        return $"Leaves you {end} and";
    }
}
