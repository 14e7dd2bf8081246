namespace Quenvell.Game.ECS;

/// <summary>Pays the load of a player who flies into the initial singularity into his wallet.</summary>
[After<PlayerCollectSystem>, Requires<PlayerCharacterComponentData>, Requires<InitialSingularityComponentData>, Reads<Transform>]
public sealed class InitialSingularityCollectSystem(
    World world, InitialSingularityReach reach, PlayerStorageManager storage, ParticleCollectAnimation animation, SignalBus signalBus) : IWorldSystem
{
    public void Update()
    {
        var player = world.PlayerPlace();
        if (!reach.Covers(player) || storage.ParticlesInPlayerStorageCount == 0) return;
        signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.UnloadStorageSound });
        signalBus.Fire(new VibrationSignal { VibrationForce = VibrationForceEnum.MediumVibration });
        animation.Burst(
            storage.UnloadPlayerStorage(), player with { Y = 0 }, world.Get<Transform>(world.Singleton<InitialSingularityComponentData>().Entity).Position);
    }
}
