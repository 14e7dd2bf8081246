namespace Quenvell.UI;

/// <summary>Where the player is on the picture, for what should not lie over him.</summary>
public sealed class PlayerOnScreen(PlayerManager player, Stage stage)
{
    /// <summary>From his place to the gauge at his feet, to his boots, and to the top of his head.</summary>
    private static readonly Vector3 Gauge = new(-8, -3, -8), Boots = new(-3, -3, -3), Head = new(0, 9, 0);

    private const float Breadth = 0.6f;

    /// <summary>Where he is drawn, and how large. In space that is not quite where he is.</summary>
    internal (Vector3 Place, float Scale)? Shown { get; set; }

    /// <summary>In pixels; empty while he is nowhere.</summary>
    public Box Body => Find(Boots, 1);

    /// <summary>Where he would be seen if he flew over another place.</summary>
    public Box BodyAt(Vector3 place) => Find(Boots, 1, place);

    /// <summary>Where he is seen with the gauge of what he carries, and a little room around both.</summary>
    public Box WithLoad => Find(Gauge, 1.3f);

    /// <summary>The point of the world so far above his place, for a pilot of usual size; null while he is nowhere.</summary>
    public Vector3? FindAbove(float height) => Find() is { } him ? him.Place + new Vector3(0, height * him.Scale, 0) : null;

    private (Vector3 Place, float Scale)? Find() => player.GetPlayerPosition() is { } place ? Shown ?? (place, 1) : null;

    private Box Find(Vector3 below, float room, Vector3? elsewhere = null)
    {
        if (Find() is not { } him || stage.Main is not { } camera) return default;
        var place = elsewhere is { } there ? there with { Y = him.Place.Y } : him.Place;
        var (feet, head) = (camera.View.ToScreen(place + below * him.Scale), camera.View.ToScreen(place + Head * him.Scale));
        var height = feet.Y - head.Y;
        return Box.Around((feet + head) / 2, height * Breadth, height * room);
    }
}
