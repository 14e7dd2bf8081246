namespace Quenvell.Game;

/// <summary>
/// Knows which planets and stars have a town, and which of them a wish that is worth granting. Their labels ask in every tick, so the answer is kept for a
/// moment.
/// </summary>
public sealed class WishSigns(CivilizationManager towns, GoodTrades trades, GameTime time)
{
    private const double SecondsBetweenLooks = 0.5;

    private readonly HashSet<string> _homes = [];
    private readonly HashSet<string> _places = [];
    private double _next;

    /// <param name="place">A planet, or a star with all of its planets.</param>
    public bool IsAt(string place)
    {
        Look();
        return _places.Contains(place);
    }

    /// <inheritdoc cref="IsAt"/>
    public bool HasTown(string place)
    {
        Look();
        return _homes.Contains(place);
    }

    private void Look()
    {
        if (time.Elapsed < _next) return;
        _next = time.Elapsed + SecondsBetweenLooks;
        _homes.Clear();
        _places.Clear();
        foreach (var town in towns.GetDataFromSave())
        {
            _homes.Add(town.UID);
            _homes.Add(town.ParentUID);
            if (!trades.IsAnyIn(town)) continue;
            _places.Add(town.UID);
            _places.Add(town.ParentUID);
        }
    }
}
