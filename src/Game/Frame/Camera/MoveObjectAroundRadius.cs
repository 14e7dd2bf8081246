namespace Quenvell.Game;

/// <summary>Keeps the object on the ground at a circle, on the side where the player is. The object doesn't move while the player is outside the circle.</summary>
public sealed class MoveObjectAroundRadius : SceneComponent
{
    [Service] private readonly World _world = null!;

    public Vector3 Centre { get; set; }

    public float Radius { get; set; }

    protected override void Updated()
    {
        if (_world.FindPlayerPlace() is not { } player) return;
        var way = player - Centre;
        if (way.Length() <= Radius) Object.WorldPosition = (Centre + way.Direction() * Radius).Flat();
    }
}
