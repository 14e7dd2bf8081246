namespace Quenvell.UI;

/// <summary>Calculates where the pilot is on the screen, so that other things can leave this area free.</summary>
public sealed class PlayerOnScreen(PlayerManager player, Stage stage)
{
    /// <summary>Offsets from the pilot's position to the storage gauge, the boots and the top of the head.</summary>
    private static readonly Vector3 Gauge = new(-8, -3, -8), Boots = new(-3, -3, -3), Head = new(0, 9, 0);

    private const float Breadth = 0.6f;

    /// <summary>Distance of the camera up to which the storage gauge has its usual size. From farther away it grows, but not over the arrow.</summary>
    private const float UsualDistance = 200;

    /// <summary>Position and size as drawn. In space they differ from the actual ones.</summary>
    internal (Vector3 Place, float Scale)? Shown { get; set; }

    /// <summary>Factor on the size of the storage gauge and on its offset from the pilot. In space the pilot's own size follows the camera.</summary>
    public float GaugeScale =>
        Find() is not { } pilot ? 1
        : pilot.Scale == 1 && stage.Main?.View is { } view ? MathF.Sqrt(Math.Max(1, view.Depth(pilot.Place) / UsualDistance))
        : pilot.Scale;

    /// <summary>Area of the pilot in pixels. It is empty if there is no pilot.</summary>
    public Box Body => Find(Boots, 1, Find()?.Scale ?? 1);

    /// <summary>Area that the pilot would have over another place.</summary>
    public Box BodyAt(Vector3 place) => Find(Boots, 1, Find()?.Scale ?? 1, place);

    /// <summary>Area of the pilot and the storage gauge.</summary>
    public Box BodyAndLoad => Find(Gauge, 1, GaugeScale);

    /// <summary>Area of the pilot and the storage gauge, with a small margin.</summary>
    public Box WithLoad => Find(Gauge, 1.3f, GaugeScale);

    /// <summary>The point above the pilot at this height, which grows with the pilot's size. Returns null if there is no pilot.</summary>
    public Vector3? FindAbove(float height) => Find() is { } pilot ? pilot.Place + new Vector3(0, height * pilot.Scale, 0) : null;

    private (Vector3 Place, float Scale)? Find() => player.GetPlayerPosition() is { } place ? Shown ?? (place, 1) : null;

    private Box Find(Vector3 below, float room, float scale, Vector3? elsewhere = null)
    {
        if (Find() is not { } pilot || stage.Main?.View is not { } view) return default;
        var place = elsewhere is { } there ? there with { Y = pilot.Place.Y } : pilot.Place;
        var feet = view.ToScreen(place + below * scale);
        var head = view.ToScreen(place + Head * pilot.Scale);
        var height = feet.Y - head.Y;
        return Box.Around((feet + head) / 2, height * Breadth, height * room);
    }
}
