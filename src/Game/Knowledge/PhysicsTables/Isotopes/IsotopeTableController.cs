/*
 * Turns the isotope configuration into tiles once, in Created, and afterwards only selects among
 * them. Each camera move copies the tiles in range to the list behind Tiles, while lookups by
 * isotope go to the dictionary of all tiles, so they also work for cells out of sight. Claim
 * signals are handed to the base class, which gets from the overrides what can be claimed, which
 * tiles belong to it and what it pays.
 */
using System.Globalization;

namespace Quenvell.Game;

/// <summary>The chart of all isotopes, with neutrons to the right and protons upwards. Only cells near the camera are drawn.</summary>
public sealed class IsotopeTableController : PhysicsTableView<IsotopeTypeEnum>
{
    /// <summary>Size of the drawn area relative to the visible one, so that no cell appears at the edge.</summary>
    private const float Margin = 1.25f;

    /// <summary>Amount of the element that is paid for each isotope when all are claimed at once.</summary>
    private const int RewardWithOthers = 400;

    /// <summary>Half-lives in seconds at which the colour changes.</summary>
    private static readonly double[] Lives = [1e-6, 1e-2, 1, 60, 3600, 86_400, 3.16e7, 3.16e11, 3.16e16];

    [Service] private readonly ResourcesDetailsSO _catalogue = null!;
    [Service] private readonly AssetsManager _assets = null!;

    private readonly Dictionary<IsotopeTypeEnum, TableTile> _tiles = [];
    private readonly List<TableTile> _shown = [];

    protected override WindowTypeEnum Details => WindowTypeEnum.IsotopeElementDetailsWindow;

    /// <summary>
    /// Holds just the tiles in range, so code that needs a certain isotope has to use _tiles
    /// instead.
    /// </summary>
    protected override IReadOnlyList<TableTile> Tiles => _shown;

    protected override IsotopeTypeEnum? LastClaimed => Tables.ClaimedIsotopes.Count > 0 ? Tables.ClaimedIsotopes.Keys.Last() : null;

    protected override Vector2? Entry => Camera.SceneCenter;

    private Dictionary<IsotopeTypeEnum, IsotopeDetailsSO> Isotopes => Tables.IsotopeConfiguration.Resources;

    protected override void Created()
    {
        base.Created();
        // The key is the symbol because that is what an isotope shares with its element. Two
        // elements with the same symbol would make ToDictionary throw.
        var elements = _catalogue.Resources.Where(static resource => resource.Value.ResourceGroupType == ResourceGroupTypeEnum.Elements)
            .ToDictionary(static resource => resource.Value.ElementSymbol.ToString(), static resource => resource.Value);
        foreach (var (isotope, details) in Isotopes) _tiles[isotope] = Make(isotope, details, elements.GetValueOrDefault(details.Symbol));

        // Reserves room for all tiles at once, as Clear keeps the capacity and later refills then
        // need no new memory.
        _shown.Capacity = _tiles.Count;
        SignalBus.Subscribe<IsotopeClaimSignal>(signal => OnClaimed(signal.IsotopeType), Object.Lifetime);
        SignalBus.Subscribe<IsotopeClaimAllSignal>(signal => OnClaimAll(signal.EmitterRect), Object.Lifetime);
    }

    protected override void OnCameraMoved()
    {
        // The range is centred on the camera and moved into the coordinates of the tiles by
        // subtracting Origin. A visible width of 16 gives a range of 20, so 2 more on either side.
        var size = Camera.GetCameraWorldSize * Margin;
        var least = Camera.CameraPosition - Origin - size / 2;
        var most = least + size;
        _shown.Clear();
        foreach (var (_, tile) in _tiles)
        {
            var place = tile.Place;
            // The lower edges are included and the upper ones are not.
            if (place.X >= least.X && place.X < most.X && place.Y >= least.Y && place.Y < most.Y) _shown.Add(tile);
        }

        base.OnCameraMoved();
    }

    protected override IEnumerable<IsotopeTypeEnum> FindClaimable() => _tiles.Keys.Where(CanClaim);

    protected override bool CanClaim(IsotopeTypeEnum find) => Tables.PlayerCanClaimIsotope(find);

    /// <summary>
    /// Goes through the unlocked isotopes only, so a click on a cell that is not unlocked yet
    /// returns null.
    /// </summary>
    protected override IsotopeTypeEnum? FindOwned(Vector2 place)
    {
        foreach (var (isotope, _) in Tables.UnlockedIsotopes)
        {
            if (_tiles.GetValueOrDefault(isotope)?.Covers(place) is true) return isotope;
        }

        return null;
    }

    /// <summary>
    /// The indexer throws for an isotope that has no tile. Those from FindClaimable are keys of
    /// _tiles and therefore have one.
    /// </summary>
    protected override IEnumerable<TableTile> TilesOf(IsotopeTypeEnum find) => [_tiles[find]];

    protected override void ShowWindow(IsotopeTypeEnum find) =>
        SignalBus.Fire(new IsotopeElementDetailsWindowSignal { Element = Isotopes[find], IsotopeType = find });

    protected override ResourceTypeEnum ClaimWithOthers(IsotopeTypeEnum find)
    {
        SignalBus.Fire(new ClaimIsotopeRewardsSignal { IsotopeType = find });
        // What precedes the first underscore must be the name of a ResourceTypeEnum member. The
        // claim has already been fired at this point, the payment follows.
        var element = Enum.Parse<ResourceTypeEnum>(find.ToString().Split('_')[0]);
        SignalBus.Fire(ResourceSignal.Add(element, RewardWithOthers));
        return element;
    }

    /// <summary>The element is null for isotopes without protons.</summary>
    private TableTile Make(IsotopeTypeEnum isotope, IsotopeDetailsSO details, ResourceDetailsSO? element)
    {
        // Also serves as the colour of a found cell if there is no element whose group could
        // provide one.
        var life = TableColours.OfLife(LifeOf(details));
        return new TableTile
        {
            Place = new Vector2(details.PositionX, details.PositionY),
            Symbol = details.Symbol,
            Number = (details.PositionX + details.PositionY).ToString(CultureInfo.InvariantCulture),
            Name = element?.FullName ?? "Neutrons",
            Note = details.HalfLife,
            IsIsotope = true,
            Colours = life,
            FoundColours = element is null ? life : _assets.GetGroupColours(element),
            IsFound = Tables.PlayerClaimedIsotope(isotope),
        };
    }

    /// <summary>
    /// Gives a value from 0 for unknown or very short lives to 1 for stable ones. A step counts
    /// once it is reached exactly: 86400 seconds reach six of the nine steps, so the result is
    /// about 0.67.
    /// </summary>
    private static float LifeOf(IsotopeDetailsSO details)
    {
        if (details.HalfLife == "Stable") return 1;
        if (details.HalfLifeSeconds.Length == 0) return 0;
        var seconds = double.Parse(details.HalfLifeSeconds, CultureInfo.InvariantCulture);
        return Lives.Count(step => step <= seconds) / (float)Lives.Length;
    }
}
