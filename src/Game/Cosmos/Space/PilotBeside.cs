namespace Quenvell.Game;

/// <summary>Over a sector the pilot is as large as a star. So they are shown beside what they have come to, and cover neither a star nor a black hole.</summary>
public sealed class PilotBeside(World world, SpaceMediator space, SignalBus signalBus) : ITickable
{
    /// <summary>Distance to the right if the player is exactly at the place of a thing.</summary>
    private const float Aside = 205;

    /// <summary>Distance from a thing at which the pilot begins to move aside.</summary>
    private const float Reach = 320;

    private readonly Query _things = world.Query<SpaceObject>();
    private bool _isAside;

    public void Tick()
    {
        var share = space.IsOverSector && world.FindPlayerPlace() is { } place ? NearnessTo(place) : 0;
        if (share == 0 && !_isAside) return;
        _isAside = share > 0;
        signalBus.Fire(new ModifyPlayerCharacterMonoMovement(!_isAside, _isAside ? CameraGround.Right * Aside * share : null));
    }

    /// <summary>Returns 1 in the middle of the nearest thing, and 0 far from all.</summary>
    private float NearnessTo(Vector3 place)
    {
        var nearest = Reach;
        foreach (ref readonly var thing in _things.Each<SpaceObject>()) nearest = Math.Min(nearest, Vector3.Distance(thing.Position, place));
        return Ease.Smooth.At(1 - nearest / Reach);
    }
}
