namespace Quenvell.Tests;

/// <summary>A game in which the player flies over the first layer, where the test puts them.</summary>
public sealed class PlayerInWorld : IDisposable
{
    public PlayerInWorld(params object[] installers)
    {
        Game = new PlayedGame(installers);
        Open();
    }

    public PlayedGame Game { get; }

    public World World => Game.Get<World>();

    public Entity Player => World.Singleton<PlayerCharacterComponentData>().Entity;

    public SceneObject Shown => World.Get<PlayerCharacterAnimatorComponentData>(Player).Controller.Object;

    /// <summary>The player's position on the ground.</summary>
    public Vector3 Place => World.Get<Transform>(Player).Position.Flat();

    /// <summary>Number of particles that belong to no field and haven't been collected.</summary>
    public int FreeParticles => World.Query<ParticleComponentData>().Without<HotSpotParticleComponentData>().Count;

    public void FlyTo(Vector3 place, float seconds = 0)
    {
        var centre = place - PlayerCharacterMovementSystem.FromCameraCenter.Flat();
        Game.Do(() => Game.Get<CameraModel>().InvokeSetCameraPosition(centre, seconds));
        Game.Play(seconds + 0.5);
    }

    /// <summary>Closes the game and starts it again.</summary>
    public void Restart(TimeSpan away = default, Action? meanwhile = null)
    {
        Game.Restart(away, meanwhile);
        Open();
    }

    public void Dispose() => Game.Dispose();

    private void Open()
    {
        Game.Make<SceneObject>("Camera/GameCamera.xml");
        Game.OpenWorld();
        Game.Show(LayerTypeEnum.QGP);
    }
}
