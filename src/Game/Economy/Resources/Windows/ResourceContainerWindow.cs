/*
 * Lists the player's resources or blueprints for the tab that is selected. Selecting a tab stores
 * its index and refills the list, and Enabled reads that index back when the window is shown. A
 * balance signal only sets a flag, which LateUpdated turns into a single Refresh. CanShow and
 * IsShown decide together which tabs can be pressed and which resources appear, so a tab is
 * enabled exactly when its list would have an entry, except for the first, which stays enabled
 * even when empty.
 */
namespace Quenvell.UI;

/// <summary>
/// Shows what the player owns and knows how to make, one group at a time. The window opens at the tab that was last used on this machine.
/// </summary>
public sealed class ResourceContainerWindow : SceneComponent
{
    private const string SelectedResourceWindowTab = "SelectedResourceWindowTab";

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

    /// <summary>
    /// Set by the balance signal and cleared by Refresh, so ten signals before one LateUpdated
    /// cause one refill.
    /// </summary>
    private bool _isOutdated;

    protected override void Created() => _tabs.Changed += tab =>
    {
        _preferences.SetInt(SelectedResourceWindowTab, tab);
        Refresh();
    };

    protected override void Enabled()
    {
        // A stored index outside the tabs moves to the nearest one: 7 becomes 4 and -1 becomes 0.
        // Without this, CanShow would index past the end of Groups.
        var tab = Math.Clamp(_preferences.GetInt(SelectedResourceWindowTab), 0, Groups.Length - 1);
        // What the stored tab held may be gone by now. Tab 0 is a sure fallback, since CanShow
        // accepts it without looking at its contents.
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
        // Needs a Button child in the tab bar for each entry of Groups, in the same order.
        for (var tab = 0; tab < Groups.Length; tab++) ((Button)_tabs.Object.Children[tab]).Interactable = CanShow(tab);
        if (Groups[_tabs.Selected] is not { } group)
        {
            // False sorts before true, so isotopes come first. The sort is stable and keeps the
            // given order within both halves.
            _resources.Show<ResourceCell, BlueprintSO>([.. _blueprints.GetAllUnlockedBlueprints().OrderBy(static blueprint => !blueprint.IsIsotope)], Show);
            return;
        }

        var balances = _wallet.GetPlayerResources();
        _resources.Show<ResourceCell, ResourceTypeEnum>(
            [.. balances.Keys.Where(resource => IsShown(resource, group))],
            (cell, resource) =>
            {
                cell.Show(ResourceTexts.NameOf(resource), resource, balances[resource]);
                // Blueprints go through the same list and cell type, so the tint and click action
                // that Show sets for them are set back here.
                cell.Object.Find<Image>("Icon").Tint = Colour.White;
                cell.Object.Get<IconTextBox>()!.Chosen = null;
            });
    }

    private void Show(ResourceCell cell, BlueprintSO blueprint)
    {
        cell.Show(blueprint.DisplayName, ResourceTypeEnum.None, blueprint.IsIsotope ? "Isotope" : "Compound");
        var icon = cell.Object.Find<Image>("Icon");
        (icon.Sprite, icon.Tint) = (_assets.GetAsset(blueprint.IsIsotope ? AssetTypeEnum.Blueprint : AssetTypeEnum.BlueprintCompound), Paper);
        cell.Object.Get<IconTextBox>()!.Chosen = () => _signalBus.Fire(new ResourceDetailsWindowSignal());
    }

    private bool CanShow(int tab) => tab == 0
        || (Groups[tab] is { } group
            ? _wallet.GetPlayerResources().Keys.Any(resource => IsShown(resource, group))
            : _blueprints.GetAllUnlockedBlueprints().Any());

    /// <summary>
    /// A resource without details has no group and is hidden. The amount isn't checked, so a found
    /// resource with a balance of zero is still listed.
    /// </summary>
    private bool IsShown(ResourceTypeEnum resource, ResourceGroupTypeEnum group) => _wallet.GetResourceDetails(resource)?.ResourceGroupType == group
        && resource is not (ResourceTypeEnum.Photon or ResourceTypeEnum.DarkEnergy or ResourceTypeEnum.HydrogenGas)
        && _tables.WasFound(resource);
}
