namespace Quenvell.Game.ECS;

/// <summary>Makes an entity play a sound once. The delay is in seconds.</summary>
public readonly record struct AudioComponentData(AudioClipTypeEnum AudioClipType, float Delay = 0);

/// <summary>Plays the sound of each entity that has an <see cref="AudioComponentData"/>, and removes the component.</summary>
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
