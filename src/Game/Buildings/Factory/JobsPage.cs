namespace Quenvell.UI;

/// <summary>Lists the star cores that wait for the player, and what the factory makes.</summary>
public sealed class JobsPage : SceneComponent
{
    [Content] private readonly Widget _waiting = null!;
    [Content] private readonly ItemList _cores = null!;
    [Content] private readonly Widget _underWay = null!;
    [Content] private readonly Widget _noJobs = null!;
    [Content] private readonly ItemList _jobs = null!;

    [Service] private readonly ProductionManager _factory = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>Number of things under way.</summary>
    public int Count => _jobs.Count;

    public bool IsEmpty => Count == 0 && !_waiting.Active;

    public void Refresh()
    {
        ShowCores([.. _stars.FindUnderWay().Where(static star => star.CurrentStarState == StarStateEnum.StarCore)]);
        _jobs.Show<ProductionRow, ProductionData>(_factory.ProductionDataList, static (row, job) =>
            row.Show(job.Product, job.MultiplierValue, job.ProductionGUID, ProductionManager.Timer));
        _waiting.Active = _cores.Count > 0;
        _underWay.Active = _waiting.Active && Count > 0;
        _noJobs.Active = Count == 0;
    }

    /// <summary>All cores share one row, which leads to one that the player can do something with.</summary>
    private void ShowCores(List<StarData> cores)
    {
        StarData[] next = cores.Count == 0 ? [] : [cores[0]];
        _cores.Show<StarRow, StarData>(next, (row, star) => row.Show(star, LeaveFor, cores.Count - 1));
        if (Object.Active) _stars.NoticeCores(cores);
    }

    private void LeaveFor(Action journey)
    {
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.FactoryWindow));
        journey();
    }
}
