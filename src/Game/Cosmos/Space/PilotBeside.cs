namespace Quenvell.Game;

/// <summary>Over a sector the player is as large as a star. So he is seen beside what he has come to, and hides neither a newborn star nor a black hole.</summary>
public sealed class PilotBeside(World world, GalaxySectorController sector, SignalBus signalBus) : ITickable
{
    /// <summary>In the middle of something he stands so far aside.</summary>
    private const float Aside = 205;

    /// <summary>From here on he gives way.</summary>
    private const float Reach = 320;

    /// <summary>To the right, as seen by the camera.</summary>
    private static readonly Vector3 Right = Vector3.Normalize(new Vector3(1, 0, -1));

    private readonly Query _things = world.Query<SpaceObject>();
    private bool _isAside;

    public void Tick()
    {
        var share = sector.IsActive && world.Singleton<PlayerCharacterComponentData>() is { Exists: true } player ? NearnessTo(world.Get<Transform>(player.Entity).Position) : 0;
        if (share == 0 && !_isAside) return;
        _isAside = share > 0;
        signalBus.Fire(new ModifyPlayerCharacterMonoMovement(!_isAside, _isAside ? Right * Aside * share : null));
    }

    /// <summary>1 in the middle of the nearest thing, 0 far from all.</summary>
    private float NearnessTo(Vector3 place)
    {
        var nearest = Reach;
        foreach (var entities in _things)
        {
            foreach (ref readonly var thing in entities.Span<SpaceObject>()) nearest = Math.Min(nearest, Vector3.Distance(thing.Position, place));
        }

        return Ease.Smooth.At(1 - nearest / Reach);
    }
}
