namespace Quenvell.Game;

/// <summary>Tells from the player's places, one after the other, whether he flies on or stays.</summary>
internal sealed class PlayerPace
{
    /// <summary>In units a second. The slowest pilot flies at 80.</summary>
    private const float Slow = 20;

    private Vector3 _place;

    /// <summary>Whether he has hardly moved since the last call, so many seconds ago.</summary>
    public bool IsSlow(Vector3 place, float seconds)
    {
        var way = Vector3.Distance(place, _place);
        _place = place;
        return way <= Slow * seconds;
    }
}
