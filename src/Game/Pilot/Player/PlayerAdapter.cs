/*
 * Turns the death and respawn signals into changes of the world. Death starts a scenario with the
 * cleaner system, and respawn one with the spawner system. In space the respawn sends a space
 * signal for the current tile instead and starts no spawner here.
 */
namespace Quenvell.Adapter;

/// <summary>Removes the pilot from the world after death, and brings the pilot back.</summary>
public sealed class PlayerAdapter(
    ECSManagerSystem world, LayerAdapter layers, GameECSViewsManager views, SignalBus signalBus, Lifetime lifetime, Waits waits)
    : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<PlayerDeadSignal>(DestroyPlayer, lifetime);
        signalBus.Subscribe<PlayerRespawnSignal>(RespawnPlayer, lifetime);
    }

    private void DestroyPlayer() => world.StartScenario(new Scenario((SystemTypeEnum.PlayerCleanerSystem, new PlayerCleanerSystemParameters())));

    private void RespawnPlayer()
    {
        if (views.IsInSpace)
        {
            layers.SendSpaceSignal(views.CurrentTilePosition);
            return;
        }

        waits.Start(async () =>
        {
            // The spawner starts after the end of the tick, not while the respawn signal is still
            // being handled.
            await waits.EndOfTick(lifetime);
            world.StartScenario(new Scenario((SystemTypeEnum.PlayerCharacterSpawnerSystem, new PlayerCharacterSpawnerSystemParameters())));
        });
    }
}
