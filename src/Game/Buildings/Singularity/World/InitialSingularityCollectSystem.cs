/*
 * Empties the player's storage at the singularity, with a sound, a vibration and a burst of
 * particles that flies from the player to it. It runs after PlayerCollectSystem.
 */
namespace Quenvell.Game.ECS;

/// <summary>Moves the player's load to the wallet when the pilot is in the initial singularity.</summary>
[After<PlayerCollectSystem>, Requires<PlayerCharacterComponentData>, Requires<InitialSingularityComponentData>, Reads<Transform>]
public sealed class InitialSingularityCollectSystem(
    World world, InitialSingularityReach reach, PlayerStorageManager storage, ParticleCollectAnimation animation, SignalBus signalBus) : IWorldSystem
{
    public void Update()
    {
        // CoversPlayer also implies that the singularity and a player place exist, which the
        // lookups below rely on. An empty storage stops here, so staying inside doesn't repeat the
        // effects.
        if (storage.ParticlesInPlayerStorageCount == 0 || !reach.CoversPlayer) return;
        signalBus.PlaySound(AudioClipTypeEnum.UnloadStorageSound);
        signalBus.Fire(new VibrationSignal { VibrationForce = VibrationForceEnum.MediumVibration });
        var singularity = world.Singleton<InitialSingularityComponentData>().Entity;
        animation.Burst(storage.UnloadPlayerStorage(), world.PlayerPlace().Flat(), world.Get<Transform>(singularity).Position);
    }
}
