namespace Quenvell.Game;

/// <summary>Keeps the object on a circle, at the side where the player is. While he is outside, it stays where it was.</summary>
public sealed class MoveObjectAroundRadius : SceneComponent
{
    private World _world = null!;

    public Vector3 Centre { get; set; }

    public float Radius { get; set; }

    /// <summary>Otherwise it lies on the ground.</summary>
    public bool KeepsHeight { get; set; }

    public void Init(World world) => _world = world;

    protected override void Updated()
    {
        if (_world.FindPlayerPlace() is not { } player) return;
        var way = player - Centre;
        if (way.Length() > Radius) return;
        var place = Centre + way.Direction() * Radius;
        Object.WorldPosition = KeepsHeight ? place : place with { Y = 0 };
    }
}
