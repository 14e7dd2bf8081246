namespace Quenvell.UI;

/// <summary>
/// The window of the factory, where the player builds gravitons, stars and planets, finds open building sites, makes products, and sees all work under way.
/// If the button in the HUD counts new star cores, the window opens at the list with them.
/// </summary>
public sealed class FactoryWindowController : SceneComponent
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

    protected override void Created()
    {
        _makePage.Chosen = (recipe, portions) => _factory.TryStart(recipe, portions);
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
        var wanted = place is { Missing: > 0 } lacking ? FindWanted(lacking) : null;
        _makePage.Show(_recipes.Productions, _makePage.Focus, _factory.LastPortions, wanted);
        ShowJobs();
        if (_remnants.FindWaitingCores().Any(static core => !core.IsCoreNoticed)) _tabs.Select(JobsTab);
        else if (wanted is not null && place is { MustWait: true } && _makeTab.Active) _tabs.Select(MakeTab);
        else if (!_jobsTab.Interactable) _tabs.Select(Math.Min(_tabs.Selected, JobsTab - 1));
    }

    /// <summary>
    /// Returns what the next mission lacks, and the amount with which the player has enough soonest, since income brings the rest while the factory works. The
    /// amount is 0 if the factory already makes it.
    /// </summary>
    private (ResourceTypeEnum Resource, int Missing)? FindWanted(MissionPlace place)
    {
        if (_recipes.Productions.Find(recipe => recipe.MainProduct == place.Lack) is not { } recipe) return null;
        if (_factory.ProductionDataList.Any(job => job.Product == place.Lack)) return (place.Lack, 0);
        var income = place.Wait is { Star: null } wait ? place.Missing / wait.CountSeconds() : 0;
        return (place.Lack, (int)Math.Ceiling(place.Missing / (1 + income * recipe.Time)));
    }

    private void ShowJobs()
    {
        _note.Text = _tabs.Selected == MakeTab ? "Small jobs side by side are ready sooner than a large one" : "What works for you, and whatever you are short of";
        _jobsPage.Refresh();
        _jobsTab.Interactable = !_jobsPage.IsEmpty;
        _jobsTab.Find<Label>("Text").Text = _jobsPage.Count == 0 ? "Under way" : $"Under way ({_jobsPage.Count})";
        var waiting = _remnants.FindWaitingCores().Count();
        _countBadge.Active = waiting > 0;
        _countLabel.Text = $"{waiting}";
    }
}
