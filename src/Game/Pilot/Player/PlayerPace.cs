namespace Quenvell.Game;

/// <summary>Whether the player flies on or stays, however he is seen to move meanwhile.</summary>
public sealed class PlayerPace(World world, GameTime time) : ITickable
{
    /// <summary>In units a second. The slowest pilot flies at 80.</summary>
    private const float Slow = 20;

    /// <summary>Whoever turns round stands still for a moment too.</summary>
    private const float SecondsToRest = 0.2f;

    private Vector3 _place;
    private float _slowFor = SecondsToRest;

    /// <summary>He hardly moves.</summary>
    public bool IsSlow => _slowFor > 0;

    /// <summary>He has been slow for a while: he didn't only turn round.</summary>
    public bool IsResting => _slowFor >= SecondsToRest;

    public void Tick()
    {
        var place = world.FindPlayerPlace() ?? default;
        _slowFor = Vector3.Distance(place, _place) <= Slow * time.Delta ? _slowFor + time.Delta : 0;
        _place = place;
    }
}
