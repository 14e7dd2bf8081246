namespace Quenvell.Game;

/// <summary>Asks the player to stay at their goal while they get something there. If it is done soon, their press leads them on to the next goal.</summary>
public sealed class ShortStay(GuidedWay way, CameraModel camera, SignalBus signalBus, Waits waits, GameTime time, Lifetime lifetime)
{
    private const double SecondsToLeadOn = 2.5;

    /// <param name="note">The widget beside which a note appears.</param>
    public void Begin(Vector3 place, Widget note)
    {
        way.Ask(); // The player may have drifted away from the middle.
        waits.Start(() => Stay(place, note));
    }

    private async Task Stay(Vector3 place, Widget note)
    {
        await waits.NextTick(lifetime);
        if (IsDone(place)) return; // The player is already on their way to the next goal.
        signalBus.Fire(new NoteSignal("Stay here for a moment", note));
        var stay = lifetime.Part();
        camera.WhenPlayerMoves(stay.End, stay);
        var end = time.Elapsed + SecondsToLeadOn;
        await waits.Until(() => IsDone(place) || time.Elapsed >= end, stay);
        stay.End();
        if (IsDone(place)) way.Ask();
    }

    private bool IsDone(Vector3 place) => way.Goal is { Leave: null } next && next.Place != place;
}
