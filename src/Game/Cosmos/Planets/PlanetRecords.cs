using System.ComponentModel.DataAnnotations;

namespace Quenvell.Data;

/// <summary>A planet, or a free place for one.</summary>
public sealed class PlanetData
{
    public string UID = "";

    /// <summary>Its star.</summary>
    public string ParentUID = "";

    public int NameIndex;

    [Range((int)StructureTypeEnum.PlanetSlot, (int)StructureTypeEnum.PlanetIce1)]
    public StructureTypeEnum StructureType;

    public PlanetStateEnum CurrentPlanetState;

    public PlanetGroupTypeEnum PlanetGroupType;

    /// <summary>Index into the configuration of its type.</summary>
    public int Category;

    /// <summary>0 is the innermost.</summary>
    public int Orbit;

    /// <summary>It was finished while the player was elsewhere, and he has not been there since.</summary>
    public bool IsUnseen;
}
