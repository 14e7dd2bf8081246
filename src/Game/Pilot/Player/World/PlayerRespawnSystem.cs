namespace Quenvell.Game.ECS;

public sealed class PlayerCleanerSystemParameters : ISystemParameters;

/// <summary>Takes a dead player out of the world, with everything that flew to him, and asks how he wants to come back.</summary>
public sealed class PlayerRespawnSystem(World world, SignalBus signalBus) : ScenarioSystem<PlayerCleanerSystemParameters>(SystemTypeEnum.PlayerCleanerSystem)
{
    protected override void Run(PlayerCleanerSystemParameters parameters)
    {
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        commands.DestroyAll<PlayerCharacterComponentData>();
        commands.DestroyAll<CollectAnimationComponentData>();
        signalBus.Fire(new PlayerRespawnWindowSignal { WindowType = WindowTypeEnum.PlayerRespawnWindow, State = true });
    }
}
