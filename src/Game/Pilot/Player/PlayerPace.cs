namespace Quenvell.Game;

/// <summary>Measures whether the player is flying or resting, independently of animations.</summary>
public sealed class PlayerPace(World world, GameTime time) : ITickable
{
    /// <summary>Speed in units per second that counts as slow. Even without upgrades the pilot flies at 80.</summary>
    private const float Slow = 20;

    /// <summary>Seconds until a slow pilot counts as resting. Until then the player may be turning back or looking around.</summary>
    private const float SecondsToRest = 1;

    private Vector3 _place;
    private float _secondsSlow = SecondsToRest;

    /// <summary>Whether the pilot means to stay.</summary>
    public bool IsResting => _secondsSlow >= SecondsToRest;

    public void Tick()
    {
        var place = world.FindPlayerPlace() ?? default;
        _secondsSlow = Vector3.Distance(place, _place) <= Slow * time.Delta ? _secondsSlow + time.Delta : 0;
        _place = place;
    }
}
