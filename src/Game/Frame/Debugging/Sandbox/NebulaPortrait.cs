/*
 * Draws a spiral of nebulae whose places are computed once for all instances, and passes the
 * painter each place with its index, so the order of the places matters.
 */
namespace Quenvell.UI;

/// <summary>A spiral of nebulae.</summary>
public sealed class NebulaPortrait : Portrait
{
    private const int Count = 14;
    private const float Radius = 420;

    private static readonly Vector3[] Places = NebulaSpawner.Spawn(Count, radiusGainPerRevolution: 900, instanceDistance: 700);

    [Service] private readonly NebulaPainter _nebulae = null!;

    public NebulaPortrait() => (Distance, Pitch) = (3000, 55);

    public override void Draw(Frame frame)
    {
        for (var i = 0; i < Places.Length; i++) _nebulae.Draw(frame, i, Places[i], Radius, light: 1);
    }
}
