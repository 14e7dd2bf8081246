namespace Quenvell.UI;

/// <summary>
/// The window of the factory, where the player builds gravitons, stars and planets, finds open building sites, makes products, and sees all work under way.
/// If the button in the HUD counts new star cores, the window opens at the list with them.
/// </summary>
public sealed class FactoryWindowController : SceneComponent, IOpenedBy<FactoryWindowSignal>
{
    private const int MakeTab = 1;
    private const int JobsTab = 2;

    [Content] private readonly Label _note = null!;
    [Content] private readonly ItemList _sites = null!;
    [Content] private readonly SceneObject _graviton = null!;
    [Content] private readonly SceneObject _spaceCards = null!;
    [Content] private readonly Workbench _makePage = null!;
    [Content] private readonly JobsPage _jobsPage = null!;
    [Content] private readonly TabBar _tabs = null!;
    [Content] private readonly Button _makeTab = null!;
    [Content] private readonly Button _jobsTab = null!;
    [Content] private readonly Widget _countBadge = null!;
    [Content] private readonly Label _countLabel = null!;

    [Service] private readonly ProductionManager _factory = null!;
    [Service] private readonly ProductionBlueprintsSO _recipes = null!;
    [Service] private readonly StructureManager _structures = null!;
    [Service] private readonly SupernovaRemnants _remnants = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly MissionGuide _guide = null!;
    [Service] private readonly ErrandPlaces _places = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    private ProductionOrder? _order;

    public void Open(FactoryWindowSignal signal) => _order = signal.Order;

    protected override void Created()
    {
        _makePage.Chosen = Start;
        _tabs.Changed += _ => ShowJobs();
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<ProductionSignal>(ShowJobs, WhileEnabled);
        _signalBus.Subscribe<MachineFinishedSignal>(ShowJobs, WhileEnabled);
        _signalBus.Subscribe<StarStateUpdatedSignal>(ShowJobs, WhileEnabled);
        _signalBus.Subscribe<PlanetStateModifySignal>(ShowJobs, WhileEnabled);
        _sites.Show<SiteRow, StructureContainer>(
            _structures.GetStructureContainers().FindAll(static building => !building.IsStructureBuilt), static (row, site) => row.Show(site));
        _spaceCards.Active = _views.IsInSpace;
        _graviton.Active = !_spaceCards.Active;
        var known = _wallet.GetPlayerDiscoveredResources();
        _makeTab.Active = _recipes.Productions.Exists(recipe => recipe.Requirements.Keys.All(known.Contains));
        var place = _guide.FindNext() is { } mission ? _places.Find(mission.Settings) : null;
        var isAskedFor = _order is not null;
        _order ??= place?.Order;
        var wanted = _order is { } order ? (order.Recipe.MainProduct, order.Amount) : place is { Missing: > 0 } lacking ? FindWanted(lacking) : null;
        _makePage.Show(_recipes.Productions, _makePage.Focus, _factory.LastPortions, wanted);
        ShowJobs();
        if (!isAskedFor && _remnants.FindWaitingCores().Any(static core => !core.IsCoreNoticed)) _tabs.Select(JobsTab);
        else if (_order is not null && _makeTab.Active) _tabs.Select(MakeTab);
        else if (!_jobsTab.Interactable) _tabs.Select(Math.Min(_tabs.Selected, JobsTab - 1));
    }

    protected override void Disabled() => _order = null;

    /// <summary>Once the player has ordered all that they lack, they see how long it takes, so that they don't order it twice.</summary>
    private void Start(BlueprintSO recipe, int portions)
    {
        if (!_factory.TryStart(recipe, portions) || recipe != _order?.Recipe) return;
        var left = _order with { Portions = Math.Max(0, _order.Portions - portions) };
        _order = left.Portions > 0 ? left : null;
        _makePage.Show(_recipes.Productions, _makePage.Focus, portions, (recipe.MainProduct, left.Amount));
        if (_order is null) _tabs.Select(JobsTab);
    }

    /// <summary>Returns what the next mission lacks, if the factory makes it. The amount is 0 if it does so already, or if waiting is as fast.</summary>
    private (ResourceTypeEnum Resource, int Missing)? FindWanted(MissionPlace place) =>
        !_recipes.Productions.Exists(recipe => recipe.MainProduct == place.Lack) ? null
        : place.MustWait || _factory.ProductionDataList.Any(job => job.Product == place.Lack) ? (place.Lack, 0)
        : (place.Lack, (int)Math.Ceiling(place.Missing));

    private void ShowJobs()
    {
        _note.Text = _tabs.Selected == MakeTab
            ? "Small jobs side by side are ready sooner than a large one"
            : "What works for you, and whatever you are short of";
        _jobsPage.Refresh();
        _jobsTab.Interactable = !_jobsPage.IsEmpty;
        _jobsTab.Find<Label>("Text").Text = _jobsPage.Count == 0 ? "Under way" : $"Under way ({_jobsPage.Count})";
        var waiting = _remnants.FindWaitingCores().Count();
        _countBadge.Active = waiting > 0;
        _countLabel.Text = $"{waiting}";
    }
}
