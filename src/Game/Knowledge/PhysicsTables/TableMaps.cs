/*
 * Turns a collection table into map cells with a position, a colour and whether the player owns
 * the find. Draw takes elements from the catalogue, isotopes from their enum, and bosons from the
 * manager's configuration. The cells are made lazily, so ownership is read while the caller
 * enumerates them.
 */
using System.Globalization;

namespace Quenvell.Game;

/// <summary>Draws each collection table as a small map of what the player has found.</summary>
public sealed class TableMaps(ResourcesDetailsSO catalogue, AssetsManager assets, PhysicsTableManager tables)
{
    /// <summary>Limits of the map of isotopes. The whole chart is too large for a small picture, so only the first elements are shown.</summary>
    private const int MostProtons = 8, MostNeutrons = 11;

    public IEnumerable<MapCell> Draw(PhysicsTableTypeEnum table) => table switch
    {
        PhysicsTableTypeEnum.MendeleevTable => DrawElements(),
        PhysicsTableTypeEnum.IsotopeTable => DrawIsotopes(),
        _ => tables.BosonConfiguration.Resources.Select(boson => new MapCell(
            boson.Value.PositionX, boson.Value.PositionY, TableColours.Of(boson.Value.Category), tables.PlayerOwnsBoson(boson.Key))),
    };

    /// <summary>
    /// Relies on the symbols being listed by atomic number from zero, so the value 0 gives 1
    /// proton.
    /// </summary>
    private static int ProtonsOf(ResourceDetailsSO element) => (int)element.ElementSymbol + 1;

    private IEnumerable<MapCell> DrawElements()
    {
        foreach (var (element, details) in catalogue.Resources)
        {
            if (details.ResourceGroupType != ResourceGroupTypeEnum.Elements) continue;
            var (column, row) = PeriodicTable.CellOf(ProtonsOf(details));
            yield return new MapCell(column - 1, row - 1, assets.GetGroupColours(details), tables.PlayerOwnsResource(element));
        }
    }

    private IEnumerable<MapCell> DrawIsotopes()
    {
        // The loop has no bound of its own and ends at the first element with more than 8 protons,
        // so the enum must list isotopes by rising proton number.
        for (var isotope = IsotopeTypeEnum.Hydrogen_1; ; isotope++)
        {
            var name = isotope.ToString().Split('_');
            var element = catalogue.Resources[Enum.Parse<ResourceTypeEnum>(name[0])];
            var protons = ProtonsOf(element);
            if (protons > MostProtons) yield break;
            // The name ends in the mass number: Hydrogen_1 has 1 - 1 = 0 neutrons and lands in
            // column 0, row 8 - 1 = 7.
            var neutrons = int.Parse(name[1], CultureInfo.InvariantCulture) - protons;
            if (neutrons > MostNeutrons) continue;
            yield return new MapCell(neutrons, MostProtons - protons, assets.GetGroupColours(element), tables.PlayerOwnsIsotope(isotope));
        }
    }
}
