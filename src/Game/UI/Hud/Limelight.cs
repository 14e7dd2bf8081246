namespace Quenvell.UI;

/// <summary>
/// One thing at a time asks for the player's eye: a new level, a new button, a lesson. Who has something to show waits until the
/// limelight is free, and takes it for as long as that lasts.
/// </summary>
public sealed class Limelight
{
    private Lifetime? _moment;

    public bool IsFree => _moment is not { Ended: false };

    /// <summary>Until the moment ends.</summary>
    public void Take(Lifetime moment) => _moment = moment;
}
