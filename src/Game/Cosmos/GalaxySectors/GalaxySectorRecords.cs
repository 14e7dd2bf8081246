/*
 * Saved state of a sector, which its controller looks up by UID.
 */
using System.ComponentModel.DataAnnotations;

namespace Quenvell.Data;

public sealed class GalaxySectorData
{
    /// <summary>Id of the sector that exists from the beginning.</summary>
    public const string FirstUID = "GalaxySector0";

    public string UID = "";

    public string ParentUID = "";

    /// <summary>
    /// Only CentralGalaxySector lies within the range, so None, the default value, does not.
    /// </summary>
    [Range((int)GalaxySectorTypeEnum.CentralGalaxySector, (int)GalaxySectorTypeEnum.CentralGalaxySector)]
    public GalaxySectorTypeEnum GalaxySectorType;

    public Vector3 Position;

    public bool IsFirstStarburstRegionBuilt;
}
