namespace Quenvell.Game.ECS;

/// <summary>
/// Pays the player's load into his wallet as soon as the ring around him meets the initial singularity. He may still gather there, so a moment passes until the
/// next time. Who comes back to the game sees it happen.
/// </summary>
[After<PlayerCollectSystem>, Requires<PlayerCharacterComponentData>, Requires<InitialSingularityComponentData>, Reads<Transform>]
public sealed class InitialSingularityCollectSystem(
    World world, InitialSingularityReach reach, PlayerStorageManager storage, UpgradesManager upgrades, ParticleCollectAnimation animation, GameTime time,
    Scenes scenes, SignalBus signalBus) : IWorldSystem
{
    private const double SecondsBetweenLoads = 2, SecondsToLookAround = 1.5;

    private double _next;

    public void Update()
    {
        if (scenes.IsLoaded(nameof(SceneTypeEnum.LoadingScreen))) _next = time.Elapsed + SecondsToLookAround;
        if (storage.ParticlesInPlayerStorageCount == 0 || time.Elapsed < _next) return;
        var player = world.PlayerPlace();
        if (!reach.Covers(player) && !reach.Meets(player, upgrades.GetUpgradeValue(UpgradeTypeEnum.CollectRadius))) return;
        _next = time.Elapsed + SecondsBetweenLoads;
        signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.UnloadStorageSound });
        signalBus.Fire(new VibrationSignal { VibrationForce = VibrationForceEnum.MediumVibration });
        animation.Burst(
            storage.UnloadPlayerStorage(), player with { Y = 0 }, world.Get<Transform>(world.Singleton<InitialSingularityComponentData>().Entity).Position);
    }
}
