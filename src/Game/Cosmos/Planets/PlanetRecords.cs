using System.ComponentModel.DataAnnotations;

namespace Quenvell.Data;

/// <summary>A planet, or a free orbit for one.</summary>
public sealed class PlanetData
{
    public string UID = "";

    /// <summary>Id of the star.</summary>
    public string ParentUID = "";

    public int NameIndex;

    [Range((int)StructureTypeEnum.PlanetSlot, (int)StructureTypeEnum.PlanetIce1)]
    public StructureTypeEnum StructureType;

    public PlanetStateEnum CurrentPlanetState;

    public PlanetGroupTypeEnum PlanetGroupType;

    /// <summary>Index into <see cref="PlanetSO.PlanetElementData"/>.</summary>
    public int Category;

    /// <summary>0 for the innermost orbit.</summary>
    public int Orbit;

    /// <summary>Whether this is a free orbit, on which the player can build a planet.</summary>
    public bool IsSlot => StructureType == StructureTypeEnum.PlanetSlot;
}
