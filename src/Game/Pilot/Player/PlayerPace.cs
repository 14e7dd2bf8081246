namespace Quenvell.Game;

/// <summary>Whether the player flies on or stays, however he is seen to move meanwhile.</summary>
public sealed class PlayerPace(World world, GameTime time) : ITickable
{
    /// <summary>In units a second. The slowest pilot flies at 80.</summary>
    private const float Slow = 20;

    /// <summary>Whoever turns round stands still for a moment too.</summary>
    private const float SecondsToRest = 0.2f;

    private Vector3 _place;

    /// <summary>For how long he has hardly moved.</summary>
    public float SecondsSlow { get; private set; } = SecondsToRest;

    /// <summary>He hardly moves.</summary>
    public bool IsSlow => SecondsSlow > 0;

    /// <summary>He has been slow for a while: he didn't only turn round.</summary>
    public bool IsResting => SecondsSlow >= SecondsToRest;

    public void Tick()
    {
        var place = world.FindPlayerPlace() ?? default;
        SecondsSlow = Vector3.Distance(place, _place) <= Slow * time.Delta ? SecondsSlow + time.Delta : 0;
        _place = place;
    }
}
