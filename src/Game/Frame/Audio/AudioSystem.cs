namespace Quenvell.Game.ECS;

/// <summary>Lets something in the world sound once, as soon as it is there.</summary>
/// <param name="AudioClipType">What is heard.</param>
/// <param name="Delay">Seconds until then.</param>
public readonly record struct AudioComponentData(AudioClipTypeEnum AudioClipType, float Delay = 0);

/// <summary>Plays what things in the world ask for, each once.</summary>
[RunsIn(SystemGroup.Simulation), Reads<AudioComponentData>, Reads<Transform>]
public sealed class AudioSystem(World world, SignalBus signalBus) : IWorldSystem
{
    private readonly Query _asking = world.Query<AudioComponentData, Transform>();

    public void Update()
    {
        foreach (var entity in _asking.InOrder())
        {
            var sound = world.Get<AudioComponentData>(entity);
            signalBus.Fire(new PlayECSSoundSignal
            {
                AudioClipType = sound.AudioClipType, Position = world.Get<Transform>(entity).Position, Delay = (int)(sound.Delay * 1000), Entity = entity,
            });
            world.Remove<AudioComponentData>(entity);
        }
    }
}
