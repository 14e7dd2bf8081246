namespace Quenvell.UI;

/// <summary>Lists what waits for the player, and all work under way: that of the factory and of machines, and new stars and planets.</summary>
public sealed class JobsPage : SceneComponent
{
    [Content] private readonly Widget _waiting = null!;
    [Content] private readonly ItemList _cores = null!;
    [Content] private readonly ItemList _idle = null!;
    [Content] private readonly Widget _underWay = null!;
    [Content] private readonly Widget _noJobs = null!;
    [Content] private readonly ItemList _planetRows = null!;
    [Content] private readonly ItemList _starRows = null!;
    [Content] private readonly ItemList _jobs = null!;

    [Service] private readonly ProductionManager _factory = null!;
    [Service] private readonly Machines _machines = null!;
    [Service] private readonly WayToPlace _way = null!;
    [Service] private readonly UsefulWork _work = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly PlanetMediator _planets = null!;
    [Service] private readonly SupernovaRemnants _remnants = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>Number of things under way.</summary>
    public int Count => _jobs.Count + _planetRows.Count + _starRows.Count;

    public bool IsEmpty => Count == 0 && !_waiting.Active;

    public void Refresh()
    {
        var stars = _stars.FindUnderWay().ToLookup(static star => star.CurrentStarState == StarStateEnum.StarCore);
        ShowCores([.. stars[true]]);
        _idle.Show<KeptPromise, Promise>([.. _work.AnnounceAll()], (row, idle) => row.Show(idle, LeaveFor));
        var newPlanets = _planets.GetDataFromSave().FindAll(static planet => planet.CurrentPlanetState == PlanetStateEnum.Build);
        _planetRows.Show<PlanetRow, PlanetData>(newPlanets, (row, planet) => row.Show(planet, LeaveFor));
        _starRows.Show<StarRow, StarData>([.. stars[false]], (row, star) => row.Show(star, LeaveFor));
        _jobs.Show<ProductionRow, Job>([.. FindJobs()], (row, job) =>
        {
            row.Show(job.Product, job.Yield, job.Uid, job.Timer);
            row.Object.Get<IconTextBox>()!.Chosen = job.Machine is { } machine ? () => LeaveFor(() => _way.Take(machine)) : null;
        });
        _waiting.Active = _cores.Count + _idle.Count > 0;
        _underWay.Active = _waiting.Active && Count > 0;
        _noJobs.Active = Count == 0;
    }

    /// <summary>All cores share one row, which leads to one that the player can do something with.</summary>
    private void ShowCores(List<StarData> cores)
    {
        StarData[] next = cores.Count == 0 ? [] : [cores.Find(_remnants.CanTend) ?? cores[0]];
        _cores.Show<StarRow, StarData>(next, (row, star) => row.Show(star, LeaveFor, cores.Count - 1));
        if (Object.Active) _stars.NoticeCores(cores);
    }

    private IEnumerable<Job> FindJobs()
    {
        foreach (var job in _factory.ProductionDataList)
            yield return new Job(job.Product, $"+{NumberUtils.ToShortScale((int)job.MultiplierValue)}", job.ProductionGUID, ProductionManager.Timer);
        foreach (var (machine, work) in _machines.FindBusy())
            yield return new Job(work.MainProduct, machine.Yield, $"{machine.Structure}", machine.Timer) { Machine = machine.Structure };
    }

    private void LeaveFor(Action journey)
    {
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.FactoryWindow));
        journey();
    }

    private readonly record struct Job(ResourceTypeEnum Product, string Yield, string Uid, CompletedActionTypeEnum Timer)
    {
        /// <summary>The machine that does the work, or null for the factory itself. A click leads the player to the machine.</summary>
        public StructureTypeEnum? Machine { get; init; }
    }
}
