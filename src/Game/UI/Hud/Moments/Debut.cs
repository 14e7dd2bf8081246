namespace Quenvell.UI;

/// <summary>
/// A moment in which something appears in the world, possibly where the player is. The player floats out of the way, and panels, signs, lessons and new buttons
/// wait until the moment is over.
/// </summary>
public sealed class Debut(Limelight limelight, PlayerHolds holds, PlayerManager player, CameraModel camera, Waits waits)
{
    /// <summary>Places for the player relative to the new thing: in front of a large one, or beside a small one. They can use it from either place.</summary>
    public static readonly Vector3 Before = CameraGround.Ahead * -16, Beside = CameraGround.Right * 15 - CameraGround.Ahead * 7;

    /// <summary>At a greater distance the player doesn't cover anything.</summary>
    private const float Nearness = 34;

    /// <summary>At a greater distance from the place where they will stop, the player is flying somewhere.</summary>
    private const float Rest = 3;

    private const float SecondsToMove = 0.5f;

    private Lifetime _moment = new();

    /// <param name="place">The middle of the new thing on the ground.</param>
    /// <param name="stand">The player's place, relative to the new thing.</param>
    /// <param name="within">The moment ends with this lifetime at the latest.</param>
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

    /// <summary>Lets the player float to a place where they don't cover the new thing, unless they are already flying somewhere.</summary>
    /// <returns>The player's position afterwards, or null if there is no player.</returns>
    public Vector3? MakeWay(Vector3 place, Vector3 stand)
    {
        if (player.GetPlayerPosition() is not { } pilot) return null;
        if (Vector3.Distance(pilot.Flat(), place.Flat()) > Nearness) return pilot;
        var goal = camera.InvokeCameraFollowPositionRequested() + PlayerCharacterMovementSystem.FromCameraCenter;
        if (goal is { } there && Vector3.Distance(there, pilot) > Rest) return pilot;
        camera.InvokeSetCameraPosition((place + stand - PlayerCharacterMovementSystem.FromCameraCenter).Flat(), SecondsToMove);
        return place + stand;
    }
}
