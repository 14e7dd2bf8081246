namespace Quenvell.UI;

/// <summary>
/// Makes sure that only one thing at a time asks for the player's attention, such as a new level, a new button or a lesson. Wait until the limelight is free,
/// and take it for as long as the thing is shown. To come before all others that wait, queue for it.
/// </summary>
public sealed class Limelight
{
    /// <summary>The moments that are shown now, followed by those in the queue.</summary>
    private readonly List<Lifetime> _moments = [];

    public bool IsFree => First is null;

    private Lifetime? First
    {
        get
        {
            while (_moments is [{ Ended: true }, ..]) _moments.RemoveAt(0);
            return _moments is [var first, ..] ? first : null;
        }
    }

    /// <summary>Takes the limelight until the moment ends.</summary>
    public void Take(Lifetime moment) => _moments.Insert(0, moment);

    /// <summary>Reserves the limelight. Nobody else gets it until this lifetime ends.</summary>
    public void Queue(Lifetime place) => _moments.Add(place);

    public bool IsTurnOf(Lifetime place) => First == place;
}
