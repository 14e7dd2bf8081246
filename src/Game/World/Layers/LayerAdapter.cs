namespace Quenvell.Adapter;

/// <summary>Builds the quantum layers from the steps of all features.</summary>
public sealed class LayerAdapter(ECSManagerSystem world, IEnumerable<ILayerSteps> features, TutorialManager tutorials, SignalBus signalBus)
{
    private LayerBuild? _build;
    private readonly ILayerSteps[] _features = [.. features];

    /// <summary>Sorted by place. Steps with the same place keep the order of their features.</summary>
    private readonly List<LayerStep> _steps = [];

    /// <summary>Stores the new layer in the world's records, before anything is built.</summary>
    public void ActivateLayer(LayerBuild build) => world.StartScenario(Steps(build, LayerStepPlace.Layer, LayerStepPlace.StructureRecords));

    /// <summary>Removes everything from the world and builds the layer around the tile.</summary>
    public void SetupQuantumLayer(LayerBuild build)
    {
        Start((SystemTypeEnum.LayerCleanerSystem, new LayerCleanerSystemParameters()));
        world.StartScenario(Steps(build, LayerStepPlace.Area, LayerStepPlace.PlayerCharacter));
        FillTiles(build);
    }

    /// <summary>Removes tiles that are far away now, and builds those that have come near.</summary>
    public void UpdateQuantumLayer(LayerBuild build)
    {
        Start(
            (SystemTypeEnum.LayerSystem, new LayerSystemParameters { TilePosition = build.TilePosition }),
            (SystemTypeEnum.TileNeighboursCleanerSystem, new TileNeighboursCleanerSystemParameters()));
        FillTiles(build);
    }

    /// <summary>Requests the space layer, which is built by its own views.</summary>
    public void SendSpaceSignal(Vector2Int tile) => signalBus.Fire(new SpaceSignal
    {
        SpaceViewToShow = SpaceViewTypeEnum.GalaxySector,
        GUID = GalaxySectorData.FirstUID,
        TilePosition = tile,
        SetupViewImmediately = true,
    });

    private void FillTiles(LayerBuild build)
    {
        var last = tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial) ? LayerStepPlace.FieldVisuals : LayerStepPlace.Tiles;
        world.StartScenario(Steps(build, LayerStepPlace.Tiles, last));
    }

    private Scenario Steps(LayerBuild build, LayerStepPlace first, LayerStepPlace last)
    {
        // Each feature is asked only once per build, since its answer may depend on counters or on chance.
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
