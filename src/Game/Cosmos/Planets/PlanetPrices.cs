namespace Quenvell.Game;

/// <summary>
/// Knows what planets cost. Each planet that the player has makes the next one dearer, most of all one of the same type, and also the next star and the next
/// remnant with room for planets. So a choice stays a choice when the player has become rich, and the first planet of a type is never out of reach.
/// </summary>
public sealed class PlanetPrices(PlanetsSO settings, PlanetMediator planets)
{
    /// <summary>So many planets of other types double a price.</summary>
    private const double Doubling = 8;

    private readonly Dictionary<PlanetElementData, List<Dictionary<ResourceTypeEnum, int>>> _prices = [];
    private int _count = -1;

    /// <summary>Factor by which all planets together raise the price of the next thing in space.</summary>
    public double Growth => 1 + Count() / Doubling;

    /// <summary>
    /// Returns a price that is multiplied by this factor and grows with the number of planets. Star cores stay as they are, since peoples need them.
    /// </summary>
    public Dictionary<ResourceTypeEnum, int> Grow(IReadOnlyDictionary<ResourceTypeEnum, int> price, int factor)
    {
        var growth = factor * Growth;
        return price.ToDictionary(static cost => cost.Key, cost => LevelRewards.Grows(cost.Key) ? Round(cost.Value * growth) : cost.Value);
    }

    /// <summary>Returns the price of each layer. The player pays for one of them, but must own the price of each.</summary>
    public List<Dictionary<ResourceTypeEnum, int>> GetLayers(PlanetElementData size)
    {
        if (Count() != _count) Refresh();
        return _prices[size];
    }

    /// <summary>Returns a price with two digits that count, as in 4,200.</summary>
    private static int Round(double price)
    {
        var step = Math.Pow(10, Math.Max(1, Math.Floor(Math.Log10(price)) - 1));
        return int.CreateSaturating(Math.Ceiling(price / step) * step);
    }

    private int Count()
    {
        var count = 0;
        foreach (var planet in planets.GetDataFromSave()) if (!planet.IsSlot) count++;
        return count;
    }

    private void Refresh()
    {
        _count = Count();
        foreach (var (type, planet) in settings.Planets)
        {
            var same = planets.GetDataFromSave().Count(other => other.StructureType == type);
            foreach (var size in planet.PlanetElementData) _prices[size] = size.ListResourcesBuild.ConvertAll(layer => Grow(layer.Resources, 1 + same));
        }
    }
}
