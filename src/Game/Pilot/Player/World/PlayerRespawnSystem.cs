namespace Quenvell.Game.ECS;

public sealed class PlayerCleanerSystemParameters : ISystemParameters;

/// <summary>Removes the dead pilot and the particles that fly to the pilot, and asks how the player wants to continue.</summary>
public sealed class PlayerRespawnSystem(World world, SignalBus signalBus)
    : ScenarioSystem<PlayerCleanerSystemParameters>(SystemTypeEnum.PlayerCleanerSystem)
{
    protected override void Run(PlayerCleanerSystemParameters parameters)
    {
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        commands.DestroyAll<PlayerCharacterComponentData>();
        commands.DestroyAll<CollectAnimationComponentData>();
        signalBus.Fire<PlayerRespawnWindowSignal>();
    }
}
