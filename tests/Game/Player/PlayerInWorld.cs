namespace Quenvell.Tests;

/// <summary>A game in which the player flies over the first layer, where the test says.</summary>
public sealed class PlayerInWorld : IDisposable
{
    public PlayerInWorld(LayerTypeEnum layer = LayerTypeEnum.QGP)
    {
        Game.Do(() => Game.Get<Templates>().Create("Camera/GameCamera.xml", Game.Get<Scenes>().Root));
        Game.OpenWorld();
        Game.Show(layer);
    }

    public PlayedGame Game { get; } = new();

    public World World => Game.Get<World>();

    public Entity Player => World.Singleton<PlayerCharacterComponentData>().Entity;

    /// <summary>The player's place on the ground.</summary>
    public Vector3 Place => World.Get<Transform>(Player).Position with { Y = 0 };

    public void FlyTo(Vector3 place, float seconds = 0)
    {
        var centre = place - PlayerCharacterMovementSystem.FromCameraCenter with { Y = 0 };
        Game.Do(() => Game.Get<CameraModel>().InvokeSetCameraPosition(centre, seconds, true));
        Game.Play(seconds + 0.5);
    }

    public void Dispose() => Game.Dispose();
}
