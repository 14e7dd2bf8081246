/*
 * Makes a tile for each catalogue entry in the Elements group and lays them out by
 * PeriodicTable.CellOf. Created fills the dictionary, copies its values to the array behind Tiles
 * and then subscribes to the signals that unlock or claim elements. Here the find and the resource
 * it pays are the same ResourceTypeEnum value, so no translation is needed.
 */
namespace Quenvell.Game;

/// <summary>The periodic table.</summary>
public sealed class MendeleevTableController : PhysicsTableView<ResourceTypeEnum>
{
    /// <summary>Distance between the main table and the two long rows below it.</summary>
    private const float Gap = 0.35f;

    private const int RowsAbove = 7;
    private const int LettersOfMass = 6;

    [Service] private readonly ResourcesDetailsSO _catalogue = null!;
    [Service] private readonly AssetsManager _assets = null!;

    private readonly Dictionary<ResourceTypeEnum, TableTile> _tiles = [];
    /// <summary>
    /// Empty until Created has run, so Tiles is never null.
    /// </summary>
    private TableTile[] _all = [];

    protected override WindowTypeEnum Details => WindowTypeEnum.MendeleevElementDetailsWindow;

    protected override IReadOnlyList<TableTile> Tiles => _all;

    protected override ResourceTypeEnum? LastClaimed => Tables.ClaimedResources.Count > 0 ? Tables.ClaimedResources.Keys.Last() : null;

    protected override void Created()
    {
        base.Created();
        foreach (var (element, details) in _catalogue.Resources)
        {
            if (details.ResourceGroupType == ResourceGroupTypeEnum.Elements) _tiles[element] = Make(element, details);
        }

        _all = [.. _tiles.Values];
        SignalBus.Subscribe<UnlockResourceSignal>(signal => Add(signal.ResourceType), Object.Lifetime);
        SignalBus.Subscribe<MendeleevClaimSignal>(signal => OnClaimed(signal.ResourceType), Object.Lifetime);
        SignalBus.Subscribe<MendeleevClaimAllSignal>(signal => OnClaimAll(signal.EmitterRect), Object.Lifetime);
    }

    protected override IEnumerable<ResourceTypeEnum> FindClaimable() => _tiles.Keys.Where(CanClaim);

    protected override bool CanClaim(ResourceTypeEnum find) => Tables.PlayerCanClaimResource(find);

    protected override ResourceTypeEnum? FindOwned(Vector2 place)
    {
        // A cell counts only if the player owns its element. Otherwise the search goes on and ends
        // with null.
        foreach (var (element, tile) in _tiles)
        {
            if (tile.Covers(place) && Tables.PlayerOwnsResource(element)) return element;
        }

        return null;
    }

    protected override IEnumerable<TableTile> TilesOf(ResourceTypeEnum find) => [_tiles[find]];

    protected override void ShowWindow(ResourceTypeEnum find) => SignalBus.Fire(new MendeleevElementDetailsWindowSignal { ResourceType = find });

    protected override ResourceTypeEnum ClaimWithOthers(ResourceTypeEnum find)
    {
        SignalBus.Fire(new ClaimResourceRewardsSignal { ResourceType = find });
        // The amount comes from the element's own catalogue entry. The keys of _tiles are taken
        // from the catalogue, so the lookup succeeds for them.
        SignalBus.Fire(ResourceSignal.Add(find, _catalogue.Resources[find].ResourceTableRewardValue));
        return find;
    }

    private TableTile Make(ResourceTypeEnum element, ResourceDetailsSO details)
    {
        // CellOf gets the value of the symbol plus one, so the symbol with value 0 is passed as 1.
        var (column, row) = PeriodicTable.CellOf((int)details.ElementSymbol + 1);
        // Columns and rows count from 1 and rows go down, while y goes up. Column 1 in row 1 lies
        // at (0, 0), row 7 at y = -6, and row 8 at y = -7.35 because of the gap. The mass is cut,
        // not rounded: 12.0107 becomes 12.010, and Math.Min leaves shorter texts whole.
        return new TableTile
        {
            Place = new Vector2(column - 1, 1 - row - (row > RowsAbove ? Gap : 0)),
            Colours = _assets.GetGroupColours(details),
            Symbol = details.ElementSymbol.ToString(),
            Number = details.AtomicNumber,
            Name = details.FullName,
            Note = details.AtomicMass[..Math.Min(LettersOfMass, details.AtomicMass.Length)],
            IsFound = Tables.PlayerClaimedResource(element),
        };
    }
}
