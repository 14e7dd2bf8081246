namespace Quenvell.UI;

/// <summary>
/// The window of the factory. Builds gravitons where the player chooses, makes products, and lists all work under way, also that of machines and in space.
/// If the button in the HUD counts new star cores, the window opens at the list with them.
/// </summary>
public sealed class FactoryWindowController : SceneComponent
{
    private const int JobsTab = 2;

    [Content] private readonly ChoiceCard _graviton = null!;
    [Content] private readonly SceneObject _spaceCards = null!;
    [Content] private readonly Workbench _makePage = null!;
    [Content] private readonly TabBar _tabs = null!;
    [Content] private readonly ItemList _jobs = null!;
    [Content] private readonly Widget _noJobs = null!;
    [Content] private readonly Widget _waiting = null!;
    [Content] private readonly ItemList _cores = null!;
    [Content] private readonly ItemList _idle = null!;
    [Content] private readonly Widget _underWay = null!;
    [Content] private readonly ItemList _starRows = null!;
    [Content] private readonly Button _makeTab = null!;
    [Content] private readonly Button _jobsTab = null!;
    [Content] private readonly Widget _countBadge = null!;
    [Content] private readonly Label _countLabel = null!;

    private ProductionManager _factory = null!;
    private Machines _machines = null!;
    private WayToPlace _way = null!;
    private UsefulWork _work = null!;
    private ProductionBlueprintsSO _recipes = null!;
    private StarMediator _stars = null!;
    private SupernovaRemnants _remnants = null!;
    private StructurePlacement _placement = null!;
    private GravitonManager _gravitons = null!;
    private StructureManager _structures = null!;
    private GameECSViewsManager _views = null!;
    private ResourcesMediator _wallet = null!;
    private SignalBus _signalBus = null!;

    public void Init(
        ProductionManager factory, Machines machines, WayToPlace way, UsefulWork work, ProductionBlueprintsSO recipes,
        StarMediator stars, SupernovaRemnants remnants, StructurePlacement placement, GravitonManager gravitons, StructureManager structures,
        GameECSViewsManager views, ResourcesMediator wallet, SignalBus signalBus)
    {
        (_factory, _machines, _way, _work, _recipes) = (factory, machines, way, work, recipes);
        (_stars, _remnants, _placement, _gravitons, _structures, _views) = (stars, remnants, placement, gravitons, structures, views);
        (_wallet, _signalBus) = (wallet, signalBus);
    }

    protected override void Created()
    {
        _graviton.Chosen = Place;
        _makePage.Chosen = (recipe, portions) => _factory.TryStart(recipe, portions);
        _tabs.Changed += _ => ShowJobs();
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<ProductionSignal>(ShowJobs, WhileEnabled);
        _signalBus.Subscribe<MachineFinishedSignal>(ShowJobs, WhileEnabled);
        _signalBus.Subscribe<StarStateUpdatedSignal>(ShowJobs, WhileEnabled);
        _spaceCards.Active = _views.IsInSpace;
        _graviton.Object.Active = !_spaceCards.Active;
        var blueprint = _structures.GetBlueprint(StructureTypeEnum.Graviton);
        var storage = _gravitons.Levels(GravitonUpgradeTypeEnum.StorageCapacity).ValueAt(0);
        _graviton.Show(
            blueprint.StructureName, $"Gathers up to {storage:0} particles for you, also while you are away. Farther out it costs more.",
            new Dictionary<ResourceTypeEnum, double>(), blueprint.Resources);
        if (!_placement.IsUnlocked) _graviton.SetState(GoalStateEnum.Locked, "Unlocked by quests");
        else if (!_placement.HasFields) _graviton.SetState(GoalStateEnum.Locked, "There are no fields here");
        else if (!_placement.HasRoom) _graviton.SetState(GoalStateEnum.Locked, "Every field has one");
        else _graviton.SetState(GoalStateEnum.Ready);
        var known = _wallet.GetPlayerDiscoveredResources();
        _makeTab.Active = _recipes.Productions.Exists(recipe => recipe.Requirements.Keys.All(known.Contains));
        _makePage.Show(_recipes.Productions, _makePage.Focus, _factory.LastPortions);
        ShowJobs();
        if (_remnants.FindWaitingCores().Any(static core => !core.IsCoreNoticed)) _tabs.Select(JobsTab);
        else if (!_jobsTab.Interactable) _tabs.Select(Math.Min(_tabs.Selected, JobsTab - 1));
    }

    /// <summary>Unless the player is at a free field, they fly to the nearest one.</summary>
    private void Place()
    {
        Close();
        _signalBus.Fire(WindowSignal.Open(WindowTypeEnum.StructurePlacementWindow));
        if (_placement.FindField() is null && _placement.FindNearestFree() is { } free) _signalBus.Fire(new PlaceClickSignal(free.Place));
    }

    private void LeaveFor(Action journey)
    {
        Close();
        journey();
    }

    private void Close() => _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.FactoryWindow));

    private void ShowJobs()
    {
        Job[] jobs =
        [
            .. _factory.ProductionDataList.Select(static job =>
                new Job(job.Product, $"+{NumberUtils.ToShortScale((int)job.MultiplierValue)}", job.ProductionGUID, ProductionManager.Timer)),
            .. _machines.FindBusy().Select(static busy => new Job(busy.Work.MainProduct, busy.Machine.Yield, $"{busy.Machine.Structure}", busy.Machine.Timer)
            {
                Machine = busy.Machine.Structure,
            }),
        ];
        _idle.Show<KeptPromise, Promise>([.. _work.AnnounceAll()], (row, idle) => row.Show(idle, LeaveFor));
        var stars = _stars.FindUnderWay().ToLookup(static star => star.CurrentStarState == StarStateEnum.StarCore);
        ShowCores([.. stars[true]]);
        _starRows.Show<StarRow, StarData>([.. stars[false]], (row, star) => row.Show(star, LeaveFor));
        var count = jobs.Length + _starRows.Count;
        _waiting.Active = _cores.Count + _idle.Count > 0;
        _underWay.Active = _waiting.Active && count > 0;
        _noJobs.Active = count == 0;
        _jobsTab.Interactable = count > 0 || _waiting.Active;
        _jobsTab.Find<Label>("Text").Text = count == 0 ? "Under way" : $"Under way ({count})";
        _jobs.Show<ProductionRow, Job>(jobs, (row, job) =>
        {
            row.Show(job.Product, job.Yield, job.Uid, job.Timer);
            row.Object.Get<IconTextBox>()!.Chosen = job.Machine is { } machine ? () => LeaveFor(() => _way.Take(machine)) : null;
        });
    }

    /// <summary>All cores share one row, which leads to one that the player can do something with.</summary>
    private void ShowCores(List<StarData> cores)
    {
        StarData[] next = cores.Count == 0 ? [] : [cores.Find(_remnants.CanTend) ?? cores[0]];
        _cores.Show<StarRow, StarData>(next, (row, star) => row.Show(star, LeaveFor, cores.Count - 1));
        var waiting = _remnants.FindWaitingCores().Count();
        _countBadge.Active = waiting > 0;
        _countLabel.Text = $"{waiting}";
        if (_tabs.Selected == JobsTab) _stars.NoticeCores(cores);
    }

    private readonly record struct Job(ResourceTypeEnum Product, string Yield, string Uid, CompletedActionTypeEnum Timer)
    {
        /// <summary>The machine that does the work, or null for the factory itself. A click leads the player to the machine.</summary>
        public StructureTypeEnum? Machine { get; init; }
    }
}
