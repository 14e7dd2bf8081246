namespace Quenvell.Game.ECS;

/// <summary>
/// Moves the player's load to the wallet when the ring around the pilot touches the initial singularity. The player can also gather there, so the next load
/// follows after a pause. There is also a pause after the loading screen, so that the player sees the effect.
/// </summary>
[After<PlayerCollectSystem>, Requires<PlayerCharacterComponentData>, Requires<InitialSingularityComponentData>, Reads<Transform>]
public sealed class InitialSingularityCollectSystem(
    World world, InitialSingularityReach reach, PlayerStorageManager storage, ParticleCollectAnimation animation, GameTime time, Scenes scenes,
    SignalBus signalBus) : IWorldSystem
{
    private const double SecondsBetweenLoads = 2, SecondsToLookAround = 1.5;

    private double _next;

    public void Update()
    {
        if (scenes.IsLoaded(nameof(SceneTypeEnum.LoadingScreen))) _next = time.Elapsed + SecondsToLookAround;
        if (storage.ParticlesInPlayerStorageCount == 0 || time.Elapsed < _next || !reach.TakesLoad) return;
        _next = time.Elapsed + SecondsBetweenLoads;
        signalBus.PlaySound(AudioClipTypeEnum.UnloadStorageSound);
        signalBus.Fire(new VibrationSignal { VibrationForce = VibrationForceEnum.MediumVibration });
        var singularity = world.Singleton<InitialSingularityComponentData>().Entity;
        animation.Burst(storage.UnloadPlayerStorage(), world.PlayerPlace().Flat(), world.Get<Transform>(singularity).Position);
    }
}
