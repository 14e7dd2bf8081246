namespace Quenvell.Game;

/// <summary>Measures whether the player is flying or resting, independently of animations.</summary>
public sealed class PlayerPace(World world, GameTime time, GameECSViewsManager views) : ITickable
{
    /// <summary>Speeds in units per second that count as slow. Even without upgrades the pilot flies several times as fast.</summary>
    private const float Slow = 20, SlowInSpace = 200;

    /// <summary>Seconds until a slow pilot counts as resting. Until then the player may be turning back or looking around.</summary>
    private const float SecondsToRest = 1;

    private Vector3 _place;
    private float _secondsSlow;

    /// <summary>Whether the pilot means to stay.</summary>
    public bool IsResting => _secondsSlow >= SecondsToRest;

    public void Tick()
    {
        if (world.FindPlayerPlace() is not { } place) return;
        _secondsSlow = Vector3.Distance(place, _place) <= (views.IsInSpace ? SlowInSpace : Slow) * time.Delta ? _secondsSlow + time.Delta : 0;
        _place = place;
    }
}
