/*
 * Makes one tile for each configured isotope and keeps those near the camera in a second list,
 * which the base view gets as Tiles. Init has to run before Created, because Created reads the
 * catalogue and the asset manager while it makes the tiles. After that OnCameraMoved refills the
 * list, and the two claim signals are passed to OnClaimed and OnClaimAll of the base class. The
 * overrides answer in terms of isotopes: which can be claimed, which lies at a place, and what it
 * pays.
 */
using System.Globalization;

namespace Quenvell.Game;

/// <summary>The chart of all isotopes: neutrons to the right, protons upwards. Only those near the camera are shown.</summary>
public sealed class IsotopeTableController : PhysicsTableView<IsotopeTypeEnum>
{
    /// <summary>How many times what the camera sees is shown, so that nothing appears at the edge.</summary>
    private const float Margin = 1.25f;

    /// <summary>Claimed with the others an isotope pays so much of its element.</summary>
    private const int RewardWithOthers = 400;

    /// <summary>The steps between the colours of a life, in seconds.</summary>
    private static readonly double[] Lives = [1e-6, 1e-2, 1, 60, 3600, 86_400, 3.16e7, 3.16e11, 3.16e16];

    private readonly Dictionary<IsotopeTypeEnum, TableTile> _tiles = [];
    /// <summary>
    /// OnCameraMoved refills this list in place, so Tiles returns the same object with changing
    /// content.
    /// </summary>
    private readonly List<TableTile> _shown = [];
    private ResourcesDetailsSO _catalogue = null!;
    private AssetsManager _assets = null!;

    protected override IReadOnlyList<TableTile> Tiles => _shown;

    /// <summary>
    /// Last() throws on an empty sequence, hence the check of the count. Null means that nothing is
    /// claimed yet.
    /// </summary>
    protected override IsotopeTypeEnum? LastClaimed => Tables.ClaimedIsotopes.Count > 0 ? Tables.ClaimedIsotopes.Keys.Last() : null;

    private Dictionary<IsotopeTypeEnum, IsotopeDetailsSO> Isotopes => Tables.IsotopeConfiguration.Resources;

    public void Init(ResourcesDetailsSO catalogue, AssetsManager assets) => (_catalogue, _assets) = (catalogue, assets);

    protected override void Created()
    {
        base.Created();
        // Isotopes name their element by its symbol, so the elements are indexed by it.
        // ToDictionary throws if two of them share a symbol.
        var elements = _catalogue.Resources.Values
            .Where(static details => details.ResourceGroupType == ResourceGroupTypeEnum.Elements)
            .ToDictionary(static details => details.ElementSymbol.ToString());
        // A symbol that belongs to no element gives null, and Make then labels the tile as
        // neutrons.
        foreach (var (isotope, details) in Isotopes) _tiles[isotope] = Make(isotope, details, elements.GetValueOrDefault(details.Symbol));
        // No more than all tiles can be shown, so the list doesn't have to grow while the camera
        // moves.
        _shown.Capacity = _tiles.Count;
        SignalBus.Subscribe<IsotopeClaimSignal>(signal => OnClaimed(signal.IsotopeType), Object.Lifetime);
        SignalBus.Subscribe<IsotopeClaimAllSignal>(signal => OnClaimAll(signal.EmitterRect), Object.Lifetime);
    }

    /// <summary>The lower edges belong to what is shown, the upper ones do not.</summary>
    protected override void OnCameraMoved()
    {
        // Tile places are relative to Origin, so the camera position is made relative too. If the
        // camera sees 8 x 4 around Origin, the area is 10 x 5: a tile at x = -5 is shown, one at x
        // = 5 is not.
        var size = Camera.GetCameraWorldSize * Margin;
        var least = Camera.CameraPosition - Origin - size / 2;
        var most = least + size;
        _shown.Clear();
        foreach (var (_, tile) in _tiles)
        {
            var place = tile.Place;
            if (place.X >= least.X && place.X < most.X && place.Y >= least.Y && place.Y < most.Y) _shown.Add(tile);
        }

        // Called last, so that the base class finds the list already refilled.
        base.OnCameraMoved();
    }

    protected override IEnumerable<IsotopeTypeEnum> FindClaimable() => _tiles.Keys.Where(CanClaim);

    protected override bool CanClaim(IsotopeTypeEnum find) => Tables.PlayerCanClaimIsotope(find);

    protected override IsotopeTypeEnum? FindOwned(Vector2 place)
    {
        foreach (var (isotope, _) in Tables.UnlockedIsotopes)
        {
            // An unlocked isotope without a tile gives null here, which is not true, so the search
            // goes on.
            if (_tiles.GetValueOrDefault(isotope)?.Covers(place) is true) return isotope;
        }

        return null;
    }

    protected override IEnumerable<TableTile> TilesOf(IsotopeTypeEnum find) => [_tiles[find]];

    protected override void ShowWindow(IsotopeTypeEnum find) => SignalBus.Fire(new IsotopeElementDetailsWindowSignal
    {
        WindowType = WindowTypeEnum.IsotopeElementDetailsWindow, State = true, Element = Isotopes[find], IsotopeType = find,
    });

    protected override void HideWindow() => SignalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.IsotopeElementDetailsWindow });

    protected override ResourceTypeEnum ClaimWithOthers(IsotopeTypeEnum find)
    {
        SignalBus.Fire(new ClaimIsotopeRewardsSignal { IsotopeType = find });
        // The name of the isotope has to start with the name of a resource, followed by an
        // underscore: Carbon_12 would give Carbon. Enum.Parse throws if there is no such resource.
        var element = Enum.Parse<ResourceTypeEnum>(find.ToString().Split('_')[0]);
        SignalBus.Fire(new ResourceSignal { ResourceOperationType = ResourceOperationTypeEnum.Add, ResourceType = element, Value = RewardWithOthers });
        return element;
    }

    /// <summary>Without an element there are only neutrons.</summary>
    private TableTile Make(IsotopeTypeEnum isotope, IsotopeDetailsSO details, ResourceDetailsSO? element)
    {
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
            CanBeFound = Tables.CanBeFound(PhysicsTableUtils.ParseIsotopeTypeToResourceType($"{isotope}")),
            IsFound = Tables.PlayerClaimedIsotope(isotope),
        };
    }

    /// <summary>
    /// Returns the share of the steps in Lives that the half-life reaches. 600 seconds reach 1e-6,
    /// 1e-2, 1 and 60, which makes 4 / 9, about 0.44. An unknown half-life gives 0, like one below
    /// the first step.
    /// </summary>
    private static float LifeOf(IsotopeDetailsSO details)
    {
        if (details.HalfLife == "Stable") return 1;
        if (details.HalfLifeSeconds.Length == 0) return 0;
        var seconds = double.Parse(details.HalfLifeSeconds, CultureInfo.InvariantCulture);
        return Lives.Count(step => step <= seconds) / (float)Lives.Length;
    }
}
