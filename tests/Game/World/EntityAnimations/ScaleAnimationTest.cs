/*
 * Checks that a scale animation follows the game time, ends exactly at its target, removes its own
 * component and sounds once.
 */
namespace Quenvell.Tests;

public sealed class ScaleAnimationTest
{
    [Fact]
    public void A_thing_that_grows_ends_with_its_full_size_and_sounds_once()
    {
        using var game = new PlayedGame();
        var world = game.Get<World>();
        var now = game.Get<GameTime>().Elapsed;
        var sounds = game.Listen<PlayECSSoundSignal>();
        var thing = default(Entity);
        game.Do(() => thing = world.Create(
            new Transform(new Vector3(1, 2, 3), 1), new EntityDoScaleAnimationComponentData(1, 5, now, 4),
            new AudioComponentData(AudioClipTypeEnum.CollectSound, 0.25f)));
        game.Play(2);
        // Halfway through the 4 seconds the scale is 1 + (5 - 1) / 2 = 3.
        Assert.Equal(3, world.Get<Transform>(thing).Scale, 0.05f);
        game.Play(2.1);
        Assert.Equal((5, false), (world.Get<Transform>(thing).Scale, world.Has<EntityDoScaleAnimationComponentData>(thing)));
        // The sound's delay of 0.25 arrives in the signal as 250.
        Assert.Equal((250, new Vector3(1, 2, 3)), (Assert.Single(sounds).Delay, sounds[0].Position));
    }
}
