/*
 * Makes a tile for each particle, but finds, claims and pays by group, so one find can stand for
 * several tiles. FindOwned returns the group at a place and also remembers the particle itself in
 * _tapped. ShowWindow uses that to open the right particle and then clears it, so the two depend
 * on being called in this order.
 */
namespace Quenvell.Game;

/// <summary>The chart of particles, which are found and claimed in groups.</summary>
public sealed class BosonTableController : PhysicsTableView<BosonCategoryEnum>
{
    private const float CellSize = 2;

    /// <summary>Additional amount of each reward when all groups are claimed at once.</summary>
    private const int ExtraForAll = 100;

    private readonly Dictionary<BosonTypeEnum, TableTile> _tiles = [];
    private TableTile[] _all = [];
    /// <summary>
    /// Set by FindOwned and used up by ShowWindow. None means that no click is waiting.
    /// </summary>
    private BosonTypeEnum _tapped;

    protected override WindowTypeEnum Details => WindowTypeEnum.BosonElementDetailsWindow;

    protected override IReadOnlyList<TableTile> Tiles => _all;

    /// <summary>The whole chart is always visible.</summary>
    protected override BosonCategoryEnum? LastClaimed => null;

    private Dictionary<BosonTypeEnum, BosonConfigurationSO> Bosons => Tables.BosonConfiguration.Resources;

    protected override void Created()
    {
        base.Created();
        // Rows are counted downwards but y goes up, hence the minus. Position (3, 1) becomes (6,
        // -2), and as Size equals the spacing, neighbours touch.
        foreach (var (boson, details) in Bosons)
        {
            _tiles[boson] = new TableTile
            {
                Place = new Vector2(details.PositionX, -details.PositionY) * CellSize,
                Size = CellSize,
                Symbol = details.Symbol,
                Name = details.Name,
                IsParticle = true,
                Colours = TableColours.Of(details.Category),
                IsFound = Tables.PlayerClaimedBoson(boson),
            };
        }

        _all = [.. _tiles.Values];
        SignalBus.Subscribe<BosonClaimSignal>(signal => OnClaimed(signal.BosonCategory), Object.Lifetime);
        SignalBus.Subscribe<BosonClaimAllSignal>(signal => OnClaimAll(signal.EmitterRect), Object.Lifetime);
    }

    /// <summary>
    /// Several particles share a group, so Distinct keeps it from being offered more than once.
    /// </summary>
    protected override IEnumerable<BosonCategoryEnum> FindClaimable() => Bosons.Values.Select(static boson => boson.Category).Distinct().Where(CanClaim);

    protected override bool CanClaim(BosonCategoryEnum find) => Tables.PlayerCanClaimBosonGroup(find);

    protected override BosonCategoryEnum? FindOwned(Vector2 place)
    {
        foreach (var (boson, tile) in _tiles)
        {
            if (!tile.Covers(place) || !Tables.PlayerOwnsBoson(boson)) continue;
            _tapped = boson;
            return Bosons[boson].Category;
        }

        return null;
    }

    protected override IEnumerable<TableTile> TilesOf(BosonCategoryEnum find) =>
        _tiles.Where(tile => Bosons[tile.Key].Category == find).Select(static tile => tile.Value);

    /// <summary>Shows the particle that was clicked, otherwise the first of its group.</summary>
    protected override void ShowWindow(BosonCategoryEnum find)
    {
        // The remembered particle counts only if it belongs to the requested group, as the window
        // can be asked for another one. First throws if the group has no particles.
        var boson = Bosons.GetValueOrDefault(_tapped) is { } tapped && tapped.Category == find ? tapped : Bosons.Values.First(boson => boson.Category == find);
        // Without this, a later request for the same group would show the old particle again.
        _tapped = BosonTypeEnum.None;
        SignalBus.Fire(new BosonElementDetailsWindowSignal { Element = boson });
    }

    /// <summary>
    /// Pays nothing itself, but returns the resource of the group, for which PayForAll adds the
    /// extra amount.
    /// </summary>
    protected override ResourceTypeEnum ClaimWithOthers(BosonCategoryEnum find)
    {
        SignalBus.Fire(new ClaimBosonRewardsSignal { BosonType = find });
        return BosonUtils.GetResourceTypeByBoson(find);
    }

    protected override void PayForAll(IReadOnlyCollection<ResourceTypeEnum> rewards)
    {
        // Adds 100 for each entry, so Electron and Quark together bring 100 of each.
        foreach (var reward in rewards)
        {
            SignalBus.Fire(ResourceSignal.Add(reward, ExtraForAll));
        }
    }
}
