namespace Quenvell.UI;

/// <summary>
/// Shows what the player owns and knows how to make, one group at a time. The window opens at the tab that was last used on this machine.
/// </summary>
public sealed class ResourceContainerWindow : SceneComponent
{
    internal const string SelectedResourceWindowTab = "SelectedResourceWindowTab";

    /// <summary>The most cells in a row. If there are fewer, they become wider, as if there were at least <see cref="LeastColumns"/>.</summary>
    private const int MostColumns = 6;
    private const int LeastColumns = 3;

    private static readonly Gradient Paper = new(Colour.Rgb(0xD9CCFF), Palette.Violet);

    /// <summary>The group of each tab. The last tab holds blueprints, which have no group.</summary>
    private static readonly ResourceGroupTypeEnum?[] Groups =
        [ResourceGroupTypeEnum.Hadrons, ResourceGroupTypeEnum.Elements, ResourceGroupTypeEnum.Compounds, ResourceGroupTypeEnum.Isotopes, null];

    [Content] private readonly TabBar _tabs = null!;
    [Content] private readonly ItemList _resources = null!;

    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly BlueprintMediator _blueprints = null!;
    [Service] private readonly PhysicsTableManager _tables = null!;
    [Service] private readonly AssetsManager _assets = null!;
    [Service] private readonly DevicePreferences _preferences = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private float _rowWidth;
    private bool _isOutdated;

    protected override void Created()
    {
        var grid = (GridLayout)_resources.Object;
        _rowWidth = (grid.Cell.X + grid.Gap.X) * MostColumns - grid.Gap.X;
        _tabs.Changed += tab =>
        {
            _preferences.SetInt(SelectedResourceWindowTab, tab);
            Refresh();
        };
    }

    protected override void Enabled()
    {
        var tab = Math.Clamp(_preferences.GetInt(SelectedResourceWindowTab), 0, Groups.Length - 1);
        _tabs.Select(CanShow(tab) ? tab : 0);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(() => _isOutdated = true, WhileEnabled);
    }

    /// <summary>Refreshes at most once in a tick, since many balances may change together.</summary>
    protected override void LateUpdated()
    {
        if (_isOutdated) Refresh();
    }

    private void Refresh()
    {
        _isOutdated = false;
        for (var tab = 0; tab < Groups.Length; tab++) ((Button)_tabs.Object.Children[tab]).Interactable = CanShow(tab);
        if (Groups[_tabs.Selected] is not { } group)
        {
            _resources.Show<ResourceCell, BlueprintSO>([.. _blueprints.GetAllUnlockedBlueprints().OrderBy(static blueprint => !blueprint.IsIsotope)], Show);
            FillRow();
            return;
        }

        var balances = _wallet.GetPlayerResources();
        _resources.Show<ResourceCell, ResourceTypeEnum>(
            [.. balances.Keys.Where(resource => IsShown(resource, group))],
            (cell, resource) =>
            {
                cell.Show(ResourceTexts.NameOf(resource), resource, balances[resource]);
                cell.Object.Find<Image>("Icon").Tint = Colour.White;
                cell.Object.Find("Product")!.Active = false;
            });
        FillRow();
    }

    private void FillRow()
    {
        var grid = (GridLayout)_resources.Object;
        var columns = Math.Clamp(_resources.Count, LeastColumns, MostColumns);
        grid.Cell = grid.Cell with { X = (_rowWidth + grid.Gap.X) / columns - grid.Gap.X };
    }

    /// <summary>A press on the cell tells about the product of the blueprint.</summary>
    private void Show(ResourceCell cell, BlueprintSO blueprint)
    {
        cell.Show(blueprint.DisplayName, blueprint.MainProduct, blueprint.IsIsotope ? "Isotope" : "Compound");
        var icon = cell.Object.Find<Image>("Icon");
        icon.Sprite = _assets.GetAsset(blueprint.IsIsotope ? AssetTypeEnum.Blueprint : AssetTypeEnum.BlueprintCompound);
        icon.Tint = Paper;
        var product = cell.Object.Find<Image>("Product");
        product.Active = true;
        product.Get<ResourceIcon>()!.Resource = blueprint.MainProduct;
    }

    private bool CanShow(int tab) => tab == 0
        || (Groups[tab] is { } group
            ? _wallet.GetPlayerResources().Keys.Any(resource => IsShown(resource, group))
            : _blueprints.GetAllUnlockedBlueprints().Any());

    private bool IsShown(ResourceTypeEnum resource, ResourceGroupTypeEnum group) => _wallet.GetResourceDetails(resource)?.ResourceGroupType == group
        && resource is not (ResourceTypeEnum.Photon or ResourceTypeEnum.DarkEnergy or ResourceTypeEnum.HydrogenGas)
        && _tables.WasFound(resource);
}
