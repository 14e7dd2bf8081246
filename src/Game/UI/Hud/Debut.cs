namespace Quenvell.UI;

/// <summary>
/// The moment of something that is born or shown in the world where the player may stand. He floats in front of it, no panel lies over it, and signs,
/// lessons and new buttons wait until it is over.
/// </summary>
public sealed class Debut(Limelight limelight, PlayerHolds holds, PlayerManager player, CameraModel camera, Waits waits)
{
    /// <summary>From the middle of what he looks at: before its foot, and near enough to use it afterwards.</summary>
    private const float Before = 16;

    /// <summary>Whoever is so far away hides nothing.</summary>
    private const float Nearness = 34;

    private const float SecondsToMove = 0.5f;

    private Lifetime _moment = new();

    /// <param name="place">Its middle on the ground.</param>
    /// <param name="seconds">As long as there is something to see.</param>
    /// <param name="within">It ends with this at the latest.</param>
    public void Begin(Vector3 place, double seconds, Lifetime within)
    {
        _moment.End();
        var moment = _moment = within.Part();
        limelight.Take(moment);
        holds.Take(this, PlayerHoldEnum.Billboards | PlayerHoldEnum.Labels | PlayerHoldEnum.Gauge, moment);
        StepBack(place with { Y = 0 });
        waits.Start(async () =>
        {
            await waits.Seconds(seconds, moment);
            moment.End();
        });
    }

    /// <summary>Who steers goes where he likes.</summary>
    private void StepBack(Vector3 place)
    {
        if (player.GetPlayerPosition() is not { } him || Vector3.Distance(him with { Y = 0 }, place) > Nearness) return;
        var stand = place - CameraGround.Ahead * Before;
        camera.InvokeSetCameraPosition((stand - PlayerCharacterMovementSystem.FromCameraCenter) with { Y = 0 }, SecondsToMove, true);
    }
}
