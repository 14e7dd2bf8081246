namespace Quenvell.Game;

/// <summary>
/// Knows what planets cost. Each planet that the player has makes the next one dearer, most of all one of the same type. So a choice stays a choice when the
/// player has become rich, and the first planet of a type is never out of reach.
/// </summary>
public sealed class PlanetPrices(PlanetsSO settings, PlanetMediator planets)
{
    /// <summary>So many planets of other types double a price.</summary>
    private const double Doubling = 8;

    private readonly Dictionary<PlanetElementData, List<Dictionary<ResourceTypeEnum, int>>> _prices = [];
    private int _count = -1;

    /// <summary>Returns the price of each layer. The player pays for one of them, but must own the price of each.</summary>
    public List<Dictionary<ResourceTypeEnum, int>> GetLayers(PlanetElementData size)
    {
        var count = 0;
        foreach (var planet in planets.GetDataFromSave()) if (!planet.IsSlot) count++;
        if (count != _count) Refresh(count);
        return _prices[size];
    }

    private void Refresh(int count)
    {
        _count = count;
        foreach (var (type, planet) in settings.Planets)
        {
            var same = planets.GetDataFromSave().Count(other => other.StructureType == type);
            var factor = (1 + same) * (1 + count / Doubling);
            foreach (var size in planet.PlanetElementData)
                _prices[size] = size.ListResourcesBuild.ConvertAll(layer => layer.Resources.ToDictionary(static cost => cost.Key, cost => Grow(cost, factor)));
        }
    }

    /// <summary>Returns a price with two digits that count, as in 4,200. Star cores stay as they are, since peoples need them.</summary>
    private static int Grow(KeyValuePair<ResourceTypeEnum, int> cost, double factor)
    {
        if (!LevelRewards.Grows(cost.Key)) return cost.Value;
        var price = cost.Value * factor;
        var step = Math.Pow(10, Math.Max(1, Math.Floor(Math.Log10(price)) - 1));
        return int.CreateSaturating(Math.Ceiling(price / step) * step);
    }
}
