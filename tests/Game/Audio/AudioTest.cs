/*
 * Checks the music and sounds of a played game by what reaches a recording device instead of a
 * loudspeaker. Tests fire the game's signals, play some time and then look at the voices of
 * _device. ExpectMusic compares the audible tracks and their volumes, Show changes the layer and
 * PlayInWorld places a sound in the world.
 */
namespace Quenvell.Tests;

public sealed class AudioTest : IDisposable
{
    private readonly RecordingAudioDevice _device = new();
    private readonly PlayedGame _game;

    public AudioTest() => _game = new PlayedGame(new TestBindings(bind => bind.Given(_device)));

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Everything_that_can_be_asked_for_has_its_files()
    {
        var (manager, library) = (_game.Get<AudioManager>(), _game.Get<AudioLibrary>());
        // None and Ambient are left out; any other value needs a clip with at least one file.
        foreach (var type in Enum.GetValues<AudioClipTypeEnum>().Except([AudioClipTypeEnum.None, AudioClipTypeEnum.Ambient]))
            Assert.NotEmpty(library.Get(manager.GetAudioFile(type).Clip).Files);
        Assert.Empty(_game.Log.Warnings);
    }

    [Fact]
    public void The_intro_fades_out_before_the_layer_comes_and_stands_still_in_a_pause()
    {
        _game.Fire(new AudioBackgroundIntroSignal());
        Show(LayerTypeEnum.QGP);
        _game.Play(2);
        ExpectMusic(("IntroBackground", 0.4));

        // The fade follows game time, so five seconds of pause leave the volume as it was.
        _game.Get<GameTime>().Scale = 0;
        _game.Play(5);
        ExpectMusic(("IntroBackground", 0.4));

        _game.Get<GameTime>().Scale = 1;
        _game.Play(2.5);
        // 4.5 seconds have counted by now, without the pause. The intro is silent and the layer is
        // at half of its 0.8, which it reaches within the next 0.6 seconds.
        ExpectMusic(("QGPBackground", 0.4));
        _game.Play(0.6);
        ExpectMusic(("QGPBackground", 0.8));
    }

    [Fact]
    public void Layers_share_a_second_and_their_music_goes_on_where_it_was_left()
    {
        Show(LayerTypeEnum.QGP);
        _game.Play(1.1);
        Show(LayerTypeEnum.Atom);
        _game.Play(0.5);
        // Half a second into the change the new track is at half of 0.8, but the old one is still
        // at 0.69: the two fades don't mirror each other.
        ExpectMusic(("QGPBackground", 0.69), ("AtomBackground", 0.4));
        _game.Play(0.6);
        ExpectMusic(("AtomBackground", 0.8));
        Assert.True(_device.Voices[0].IsPaused);

        Show(LayerTypeEnum.QGP);
        _game.Play(1.1);
        ExpectMusic(("QGPBackground", 0.8));
        // Coming back resumes the paused voice. A third voice would mean that the track had
        // started anew.
        Assert.Equal(2, _device.Voices.Count);
    }

    [Fact]
    public void A_delayed_sound_waits_for_play_to_go_on()
    {
        _game.Get<AudioManager>().GetAudioFile(AudioClipTypeEnum.SpeedUp).Delay = 0.5f;
        _game.Get<GameTime>().Scale = 0;
        _game.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.SpeedUp });
        _game.Play(3);
        _game.Get<GameTime>().Scale = 1;
        // The delay is 30 ticks of game time, and the three paused seconds don't count. After 29
        // ticks there is no voice yet, after 31 there is one.
        _game.Tick(29);
        Assert.Empty(_device.Voices);
        _game.Tick(2);
        Assert.Single(_device.Voices);
    }

    [Fact]
    public void A_burst_sounds_each_time_that_more_particles_fly()
    {
        var particles = 1;
        // The count is passed as a function and can change while the effect plays. It rises to 2,
        // 3 and 4, and each rise brings one start and one finish sound; the last half second
        // leaves time for the final finish.
        _game.Fire(new UIFXPlaySignal { Type = UIFXTypeEnum.ExperienceBurst, Particles = () => particles });
        for (var i = 0; i < 3; i++)
        {
            particles++;
            _game.Play(0.3);
        }

        _game.Play(0.5);
        Assert.Equal((3, 3), (_device.Voices.Count(v => v.File.Contains("XpParticleStart")), _device.Voices.Count(v => v.File.Contains("XpParticleFinish"))));
    }

    [Fact]
    public void A_sound_of_the_world_is_gone_when_it_has_ended_or_its_layer_was_left()
    {
        var objects = _game.Get<Scenes>().Root.Children;
        // Kept as a number because the list of children changes with the tree.
        var before = objects.Count;
        PlayInWorld(AudioClipTypeEnum.ExplosionSound);
        PlayInWorld(AudioClipTypeEnum.InitialSingularityAmbientSound);
        _game.Tick(2);
        Assert.Equal(before + 2, objects.Count);

        // Voices are in the order of their start, so this ends the explosion and leaves the
        // ambient sound.
        _device.Voices[0].Stop();
        _game.Tick(2);
        Assert.Equal(before + 1, objects.Count);

        // Leaving the layer must remove both a sound that is playing and one that still waits for
        // its delay.
        PlayInWorld(AudioClipTypeEnum.ExplosionSound, delay: 1000);
        Show(LayerTypeEnum.Atom);
        _game.Play(2);
        Assert.Equal(before, objects.Count);
        Assert.Equal("AtomBackground.qoa", Path.GetFileName(Assert.Single(_device.Playing).File));
    }

    private void PlayInWorld(AudioClipTypeEnum type, int delay = 0) =>
        _game.Fire(new PlayECSSoundSignal { AudioClipType = type, Position = new Vector3(5, 0, 5), Delay = delay });

    private void Show(LayerTypeEnum layer) =>
        _game.Fire(GameECSViewSignal.For(layer));

    private void ExpectMusic(params (string Track, double Volume)[] expected)
    {
        // Silent voices don't count. The names are compared first, with their number and order,
        // because Zip would silently drop what has no partner.
        var heard = _device.Playing.Where(voice => voice.Levels.Volume > 0).ToArray();
        Assert.Equal(expected.Select(e => e.Track + ".qoa"), heard.Select(voice => Path.GetFileName(voice.File)));
        foreach (var (voice, (_, volume)) in heard.Zip(expected)) Assert.Equal(volume, voice.Levels.Volume, 0.03);
    }
}
