namespace Quenvell.UI;

/// <summary>
/// The moment of something that is born or shown in the world where the player may stand. He floats out of its way, no panel lies over it, and signs,
/// lessons and new buttons wait until it is over.
/// </summary>
public sealed class Debut(Limelight limelight, PlayerHolds holds, PlayerManager player, CameraModel camera, Waits waits)
{
    /// <summary>Before the foot of what is large, or beside what is as small as he. From both he can use it afterwards.</summary>
    public static readonly Vector3 Before = CameraGround.Ahead * -16, Beside = CameraGround.Right * 15 - CameraGround.Ahead * 7;

    /// <summary>Whoever is so far away hides nothing.</summary>
    private const float Nearness = 34;

    /// <summary>Who is so far behind the place where he will rest flies somewhere.</summary>
    private const float Rest = 3;

    private const float SecondsToMove = 0.5f;

    private Lifetime _moment = new();

    /// <param name="place">Its middle on the ground.</param>
    /// <param name="stand">From there to where he goes.</param>
    /// <param name="seconds">As long as there is something to see.</param>
    /// <param name="within">It ends with this at the latest.</param>
    public void Begin(Vector3 place, Vector3 stand, double seconds, Lifetime within)
    {
        _moment.End();
        var moment = _moment = within.Part();
        limelight.Take(moment);
        holds.Take(this, PlayerHoldEnum.Billboards | PlayerHoldEnum.Labels | PlayerHoldEnum.Gauge, moment);
        MakeWay(place, stand);
        waits.Start(async () =>
        {
            await waits.Seconds(seconds, moment);
            moment.End();
        });
    }

    /// <summary>He floats from there to where he hides nothing, unless he is on his way somewhere.</summary>
    /// <returns>Where he will be; null while he is nowhere.</returns>
    public Vector3? MakeWay(Vector3 place, Vector3 stand)
    {
        if (player.GetPlayerPosition() is not { } him) return null;
        if (Vector3.Distance(him with { Y = 0 }, place with { Y = 0 }) > Nearness) return him;
        var goal = camera.InvokeCameraFollowPositionRequested() + PlayerCharacterMovementSystem.FromCameraCenter;
        if (goal is { } there && Vector3.Distance(there, him) > Rest) return him;
        camera.InvokeSetCameraPosition((place + stand - PlayerCharacterMovementSystem.FromCameraCenter) with { Y = 0 }, SecondsToMove);
        return place + stand;
    }
}
