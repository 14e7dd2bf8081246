namespace Quenvell.Game;

/// <summary>Describes what a star looks like and what it will leave the player, even before it is built.</summary>
public sealed class StarOutlook(StarLooks looks, StarConfigurationsSO kinds, LayersModel layers, SupernovaRemnants remnants)
{
    /// <summary>Describes a star of this type at this place, as in "Will shine red".</summary>
    public string TellLook(StructureTypeEnum star, Vector3 place) => $"Will shine {looks.Stars[star].TintAt(place).Name}";

    /// <summary>Returns the resources that the explosion of the star will throw out.</summary>
    public IEnumerable<ResourceTypeEnum> FindGifts(StarData star) =>
        kinds.Stars[star.StarType].ParticlesToSpawnUponExplosion.Keys.Select(particle => layers.ResourceTypeByParticleTypeLookup[particle]);

    /// <summary>Returns the text in front of the star's gifts, as in "Leaves a black hole and", followed by the icons.</summary>
    public string TellEnd(StarData star)
    {
        var end = remnants.LeavesOnlyCore(star) ? "its core" : remnants.IsOffered(star.StarUID, StructureTypeEnum.BlackHole) ? "a black hole" : "a remnant";
        return $"Leaves {end} and";
    }
}
