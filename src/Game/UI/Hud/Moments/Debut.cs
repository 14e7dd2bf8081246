/*
 * Returns the player's position from MakeWay, read anew at each call and independent of both
 * arguments.
 */
#pragma warning disable CA1822, RCS1163, IDE0060
namespace Quenvell.UI;

public sealed class Debut(PlayerManager player)
{
    public static Vector3 Before => default;

    public void Begin(Vector3 place, Vector3 stand, double seconds, Lifetime within) { }

    public Vector3? MakeWay(Vector3 place, Vector3 stand) => player.GetPlayerPosition();
}
