namespace Quenvell.Adapter;

/// <summary>Has the world build a quantum layer, out of the steps that the features have in it.</summary>
public sealed class LayerAdapter(ECSManagerSystem world, IEnumerable<ILayerSteps> features, RealUniverse universe, SignalBus signalBus)
{
    private LayerBuild? _build;
    private readonly ILayerSteps[] _features = [.. features];

    /// <summary>By their place, and in one place as the features are listed.</summary>
    private readonly List<LayerStep> _steps = [];

    public void SetupGrid(int width, int height) => Start((SystemTypeEnum.RecordsSystem, new GridSystemParameters { Width = width, Height = height }));

    /// <summary>Tells the world which layer it shows.</summary>
    public void ActivateLayer(LayerBuild build) => world.StartScenario(Steps(build, LayerStepPlace.View, LayerStepPlace.StructureRecords));

    /// <summary>Empties the world and builds the layer around the tile.</summary>
    public void SetupQuantumLayer(LayerBuild build)
    {
        Start((SystemTypeEnum.LayerCleanerSystem, new LayerCleanerSystemParameters()));
        world.StartScenario(Steps(build, LayerStepPlace.Area, LayerStepPlace.PlayerCharacter));
        FillTiles(build);
    }

    /// <summary>Leaves the tiles behind that are far now, and fills those that have come near.</summary>
    public void UpdateQuantumLayer(LayerBuild build)
    {
        Start(
            (SystemTypeEnum.LayerSystem, new LayerSystemParameters { TilePosition = build.TilePosition }),
            (SystemTypeEnum.TileNeighboursCleanerSystem, new TileNeighboursCleanerSystemParameters()));
        FillTiles(build);
    }

    /// <summary>The space layer has views that build it themselves, the player included.</summary>
    public void SendSpaceSignal(Vector2Int tile) => signalBus.Fire(new SpaceSignal
    {
        SpaceViewToShow = SpaceViewTypeEnum.GalaxySector,
        GUID = GalaxySectorData.FirstUID,
        TilePosition = tile,
        SetupViewImmediately = true,
    });

    private void FillTiles(LayerBuild build) =>
        world.StartScenario(Steps(build, LayerStepPlace.Tiles, universe.IsOn ? LayerStepPlace.FieldVisuals : LayerStepPlace.Tiles));

    private Scenario Steps(LayerBuild build, LayerStepPlace first, LayerStepPlace last)
    {
        // A feature answers once for all of a building, so that it may count or choose while it answers.
        if (!ReferenceEquals(build, _build)) Ask(build);
        var scenario = new Scenario();
        foreach (var step in _steps)
            if (step.Place >= first && step.Place <= last) scenario.ScenarioData.Add(new ScenarioData(step.SystemType, step.Parameters));
        return scenario;
    }

    private void Ask(LayerBuild build)
    {
        _build = build;
        _steps.Clear();
        foreach (var feature in _features)
        {
            foreach (var step in feature.StepsFor(build))
            {
                var at = _steps.Count;
                while (at > 0 && _steps[at - 1].Place > step.Place) at--;
                _steps.Insert(at, step);
            }
        }
    }

    private void Start(params ReadOnlySpan<(SystemTypeEnum, ISystemParameters?)> steps) => world.StartScenario(new Scenario(steps));
}
