namespace Quenvell.Game;

/// <summary>Tells from the player's places, one after the other, whether he flies on or stays.</summary>
internal sealed class PlayerPace
{
    /// <summary>In units a second. The slowest pilot flies at 80.</summary>
    private const float Slow = 20;

    /// <summary>Whoever turns round stands still for a moment too.</summary>
    private const float SecondsToRest = 0.2f;

    private Vector3 _place;
    private float _slowFor = SecondsToRest;

    /// <summary>He has been slow for a while: he didn't only turn round.</summary>
    public bool IsResting => _slowFor >= SecondsToRest;

    /// <summary>Whether he has hardly moved since the last call, so many seconds ago.</summary>
    public bool IsSlow(Vector3 place, float seconds)
    {
        var way = Vector3.Distance(place, _place);
        _place = place;
        var isSlow = way <= Slow * seconds;
        _slowFor = isSlow ? _slowFor + seconds : 0;
        return isSlow;
    }
}
