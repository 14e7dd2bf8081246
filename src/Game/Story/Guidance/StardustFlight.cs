namespace Quenvell.Game;

/// <summary>Flies the player from particle to particle around a star, until none is left, the storage is full, or the player steers.</summary>
public sealed class StardustFlight(StarExplosionParticles dust, PlayerStorageManager storage, PlayerFreedom freedom, CameraModel camera, Lifetime lifetime)
    : IInitializable, ITickable
{
    private Vector3? _particle;

    public void Initialize() => camera.WhenPlayerMoves(Stop, lifetime);

    public void Begin(Vector3 particle)
    {
        camera.InvokeFly(particle);
        _particle = particle;
    }

    public void Tick()
    {
        if (_particle is not { } last || camera.InvokeFlightGoal() is not null || !freedom.CanGo) return;
        if (storage.FreeSpace == 0 || dust.FindNearest() is not { } next) Stop();
        else if (next != last) Begin(next); // The particle at the end of a flight is collected in one of the next ticks.
    }

    private void Stop() => _particle = null;
}
