namespace Quenvell.Game;

/// <summary>Moves the visible pilot to the position that the world calculates.</summary>
public sealed class PlayerCharacterMonoMovementController : SceneComponent
{
    /// <summary>Limits the height above the galaxy, as a share of the way to the camera.</summary>
    private const float HighestLift = 0.5f;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly Stage _stage = null!;

    private PlayerCharacterMonoController _character = null!;
    private Vector3 _target;
    private Vector3 _movementOffset;
    private Vector3 _place; // Without the height over the galaxy, which follows the camera at once.
    private float _galaxyYOffset;

    /// <summary>Delay of the visible pilot in seconds.</summary>
    public float SmoothingAmount { get; set; } = 0.05f;

    /// <summary>Additional height in the galaxy.</summary>
    public float GalaxyViewYOffset { get; set; } = 300;

    /// <summary>Seconds that the pilot takes to rise to that height or to come down.</summary>
    public float GalaxyViewYOffsetChangeDuration { get; set; } = 1.5f;

    public void SetTarget(Vector3 position) => _target = position;

    /// <summary>Moves the pilot to a position at once.</summary>
    public void Jump(Vector3 position)
    {
        _target = _place = position;
        Object.Jump(position);
    }

    protected override void Created()
    {
        _character = Object.Get<PlayerCharacterMonoController>()!;
        _signalBus.Subscribe<ModifyPlayerCharacterMonoMovement>(OnModifyMovement, Object.Lifetime);
    }

    protected override void LateUpdated()
    {
        _galaxyYOffset = _galaxyYOffset.Toward(
            _character.IsInGalaxy ? GalaxyViewYOffset : 0, GalaxyViewYOffset * _time.Delta / GalaxyViewYOffsetChangeDuration);
        _place = Vector3.Lerp(_place, _target + _movementOffset, Math.Clamp(_time.Delta / SmoothingAmount, 0, 1));
        Object.WorldPosition = Lift(_place);
    }

    private void OnModifyMovement(ModifyPlayerCharacterMonoMovement signal)
    {
        if (signal.ClearMovementOffset) _movementOffset = Vector3.Zero;
        else if (signal.MovementOffset is { } offset) _movementOffset = offset;
    }

    /// <summary>Raises the pilot towards the camera, so that the pilot is seen over the position on the ground that counts for the game.</summary>
    private Vector3 Lift(Vector3 place)
    {
        if (_galaxyYOffset <= 0 || _stage.Main is not { } camera) return place;
        var way = camera.View.Position - place;
        return way.Y > 0 ? place + way * Math.Min(HighestLift, _galaxyYOffset / way.Y) : place;
    }
}
