/*
 * Flies a player entity in a circle over a layer and collects the particles within reach.
 * Initialize sets up camera and player at once, while the scene and its signals follow
 * asynchronously. Tick moves player and camera, reports tile changes and collects; Draw paints
 * ground and motes.
 */
namespace Quenvell.Screens;

/// <summary>Opens a layer, flies over its tiles in a wide turn, and collects what lies on the way.</summary>
internal sealed class ParticlesFlight(
    Stage stage, World world, GameTime time, Waits waits, SubSceneManager subScene, SignalBus signals, GroundPainter ground, MotePainter motes,
    ProximityGrid grid, ParticleCollectAnimation collecting, TilesSettings tiles) : IInitializable, ITickable, IDrawSource
{
    private const float Reach = 14;

    private readonly List<Entity> _near = [];
    private Entity _player;
    /// <summary>
    /// The flight never has a negative Z, so this tile matches none on the way and the first check
    /// after one second fires a signal.
    /// </summary>
    private Vector2Int _tile = new(-1, -1);
    private CameraRig _rig = null!;

    public void Initialize()
    {
        var camera = new Camera();
        stage.Add(camera);
        stage.Add(this);
        stage.Values.Set("haze", new Vector2(206, 290));
        _rig = new CameraRig(camera);
        _rig.Jump();
        _player = world.Create(Transform.Identity, new PlayerCharacterComponentData());
        waits.Start(async () =>
        {
            await subScene.LoadSceneAsync();
            signals.Fire(new InitializeGridSizeSignal { GridWidth = tiles.GridWidth, GridHeight = tiles.GridHeight });
            signals.Fire(new GameECSViewSignal { GameEcsViewType = GameECSViewTypeEnum.LayerView, Parameters = """{"LayerType":0}""" });
        });
    }

    public void Tick()
    {
        // Stands still for four seconds, then turns by 0.3 radians a second, about 21 seconds a
        // lap.
        var turn = Math.Max(0, (float)time.Elapsed - 4) * 0.3f;
        var place = new Vector3(MathF.Sin(turn), 0, 1 - MathF.Cos(turn)) * 200;
        world.Get<Transform>(_player).Position = place with { Y = 10 };
        _rig.Target = place;
        _rig.Tick(GameTime.TickSeconds);
        // Floor keeps places just left of zero in tile -1, where a plain cast would give 0.
        var tile = new Vector2Int((int)MathF.Floor(place.X / tiles.GridWidth), (int)MathF.Floor(place.Z / tiles.GridHeight));
        if (tile != _tile && time.Elapsed > 1) signals.Fire(new ChangeTileSignal { TilePosition = _tile = tile });

        _near.Clear();
        // Copied first, so that the grid is not being enumerated while Collect runs.
        foreach (var particle in grid.Near(place, Reach, (uint)CollisionLayerEnum.Particle)) _near.Add(particle);
        foreach (var particle in _near) collecting.Collect(particle);
    }

    public void Draw(Frame frame)
    {
        ground.Draw(frame, []);
        motes.Draw(frame);
    }
}
