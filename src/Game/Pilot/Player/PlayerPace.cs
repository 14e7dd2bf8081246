namespace Quenvell.Game;

/// <summary>Measures whether the player is flying or resting, independently of animations.</summary>
public sealed class PlayerPace(World world, GameTime time) : ITickable
{
    /// <summary>Speed in units per second that counts as slow. Even without upgrades the pilot flies at 80.</summary>
    private const float Slow = 20;

    /// <summary>Seconds until a slow pilot counts as resting, since the pilot is also slow while turning back.</summary>
    private const float SecondsToRest = 0.2f;

    private Vector3 _place;

    /// <summary>Seconds since the pilot became slow, or 0 in flight.</summary>
    public float SecondsSlow { get; private set; } = SecondsToRest;

    public bool IsSlow => SecondsSlow > 0;

    /// <summary>Whether the pilot has been slow for longer than a turn takes.</summary>
    public bool IsResting => SecondsSlow >= SecondsToRest;

    /// <summary>Whether the pilot rests at most this far from a place on the ground.</summary>
    public bool IsRestingWithin(float distance, Vector3 place) => IsResting && Vector3.Distance(_place.Flat(), place) < distance;

    public void Tick()
    {
        var place = world.FindPlayerPlace() ?? default;
        SecondsSlow = Vector3.Distance(place, _place) <= Slow * time.Delta ? SecondsSlow + time.Delta : 0;
        _place = place;
    }
}
