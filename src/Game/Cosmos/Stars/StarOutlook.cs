namespace Quenvell.Game;

/// <summary>Tells of a star, also of one that is still to be built, by what the player knows it from others, and what it will leave him.</summary>
public sealed class StarOutlook(
    Configurations configurations, StarConfigurationsSO kinds, LayersModel layers, SupernovaRemnants remnants, BlackHoleMediator blackHoles,
    BlackHoleUpgrades growth)
{
    /// <summary>From here on the dust around it looks green.</summary>
    private const float Green = 0.675f;

    private readonly Dictionary<StructureTypeEnum, StarLook> _looks = configurations.Read<StarLooks>(StarLooks.Key).Stars;

    /// <summary>"Sapphire", as the star of that place will shine.</summary>
    public string TellTint(StructureTypeEnum star, Vector3 place)
    {
        var tints = _looks[star].Tints;
        return tints[(int)(StarTraits.Find(place, StarTrait.Tint) * tints.Length)];
    }

    /// <summary>"Sapphire, in rose dust".</summary>
    public string TellLook(StructureTypeEnum star, Vector3 place) =>
        $"{TellTint(star, place)}, in {(StarTraits.Find(place, StarTrait.Dust) > Green ? "green" : _looks[star].Dust)} dust";

    /// <summary>"Its black hole has 3 of 5 stars". Nothing where none can grow any more.</summary>
    public string TellBlackHole(StructureData site) =>
        site.BlackHoleUID is { } uid && blackHoles.GetDataFromSave(uid) is { } hole && !growth.IsGrown(hole) && hole.Progress < growth.StarsNeeded
            ? $"Its black hole has {hole.Progress} of {growth.StarsNeeded} stars"
            : "";

    /// <summary>What it throws out in the end.</summary>
    public IEnumerable<ResourceTypeEnum> FindGifts(StarData star) =>
        kinds.Stars[star.StarType].ParticlesToSpawnUponExplosion.Keys.Select(particle => layers.ResourceTypeByParticleTypeLookup[particle]);

    /// <summary>What the player can make of its core.</summary>
    public string TellEnd(StarData star) => remnants.LeavesOnlyCore(star) ? "and its core"
        : remnants.IsOffered(star.StarUID, StructureTypeEnum.BlackHole) ? "and a black hole"
        : "and a white dwarf or neutron star";
}
