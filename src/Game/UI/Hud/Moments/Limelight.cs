namespace Quenvell.UI;

/// <summary>
/// One thing at a time asks for the player's eye: a new level, a new button, a lesson. Who has something to show waits until the
/// limelight is free, and takes it for as long as that lasts. Who must come before all others who wait takes a place in the queue.
/// </summary>
public sealed class Limelight
{
    /// <summary>What is shown, then those in the queue.</summary>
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

    /// <summary>Until the moment ends.</summary>
    public void Take(Lifetime moment) => _moments.Insert(0, moment);

    /// <summary>Nobody else is asked as long as the place lasts.</summary>
    public void Queue(Lifetime place) => _moments.Add(place);

    public bool IsTurnOf(Lifetime place) => First == place;
}
