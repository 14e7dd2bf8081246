namespace Quenvell.UI;

/// <summary>Where the player is on the picture, for what should not lie over him.</summary>
public sealed class PlayerOnScreen(PlayerManager player, Stage stage)
{
    /// <summary>From his place to the gauge at his feet, to his boots, and to the top of his head.</summary>
    private static readonly Vector3 Gauge = new(-8, -3, -8), Boots = new(-3, -3, -3), Head = new(0, 9, 0);

    private const float Breadth = 0.6f;

    /// <summary>In pixels; empty while he is nowhere.</summary>
    public Box Body => Find(Boots, 1);

    /// <summary>The same with the gauge of what he carries, and a little room around both.</summary>
    public Box WithLoad => Find(Gauge, 1.3f);

    private Box Find(Vector3 below, float room)
    {
        if (player.GetPlayerPosition() is not { } place || stage.Main is not { } camera) return default;
        var (feet, head) = (camera.View.ToScreen(place + below), camera.View.ToScreen(place + Head));
        var height = feet.Y - head.Y;
        return Box.Around((feet + head) / 2, height * Breadth, height * room);
    }
}
