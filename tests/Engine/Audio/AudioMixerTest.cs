/*
 * Tests how the mixer limits, spaces, fades and places sounds, without playing any. Each test asks
 * the mixer for clips, lets time pass with Tick, and reads from the recording device which voices
 * were started and how loud they are now. Sixty ticks are one second, and each clip lasts that
 * long.
 */
namespace Corvamere.Engine.Tests;

public sealed class AudioMixerTest
{
    private static readonly AudioClipGroup
        Music = new() { IsMusic = true },
        Particle = new() { AtOnce = 6, Gap = 0.08 },
        Event = new() { AtOnce = 4, Gap = 0.12, StepBack = 2 },
        Reward = new() { AtOnce = 2, Gap = 0.25, StepBack = 5 },
        World = new() { AtOnce = 3 };

    private readonly RecordingAudioDevice _device = new();
    private readonly AudioMixer _mixer;

    public AudioMixerTest() => _mixer = new AudioMixer(_device);

    /// <summary>
    /// The gap of 0.08 s is 4.8 ticks, so starts are 5 ticks apart. Of nine requests one sounds at
    /// once, two wait and six are dropped.
    /// </summary>
    [Theory]
    [InlineData(1, "0")]
    [InlineData(2, "0 5")]              // the second comes a gap later
    [InlineData(9, "0 5 10")]           // two may wait
    public void Many_of_a_kind_spread_out(int asked, string ticks)
    {
        var clip = Clip(Particle);
        for (var i = 0; i < asked; i++) _mixer.Play(clip);
        Assert.Equal(ticks, string.Join(' ', StartsWithin(30)));
    }

    [Fact]
    public void A_group_sounds_only_so_many_times_at_once_and_tails_do_not_count()
    {
        // Each call makes a new clip, so the gap of the group, which spaces out one clip, doesn't
        // delay the second voice.
        for (var i = 0; i < 5; i++) _mixer.Play(Clip(Reward));
        Assert.Equal(2, _device.Voices.Count);
        // The recorded voices go on until they are stopped, so it is the clip's length of 60 ticks
        // that frees the places.
        Tick(61);
        _mixer.Play(Clip(Reward));
        Assert.Equal(3, _device.Voices.Count);
    }

    [Fact]
    public void Takes_climb_fall_back_from_the_top_and_begin_again_after_a_rest()
    {
        var clip = Clip(Particle, takes: 8, rest: 0.9);
        // Takes come 15 ticks apart, within the rest of 0.9 s (54 ticks), so the climb goes on.
        // The first fall from the top leads to take 4, the second to take 2.
        Assert.Equal("0 1 2 3 4 5 6 7 4 5 6 7 2", Takes(13));
        Tick(60);
        Assert.Equal("0 1", Takes(2));

        string Takes(int count)
        {
            var before = _device.Voices.Count;
            for (var i = 0; i < count; i++)
            {
                _mixer.Play(clip);
                Tick(15);
            }
            return string.Join(' ', _device.Voices.Skip(before).Select(voice => voice.File));
        }
    }

    [Fact]
    public void A_full_field_trickles_instead_of_ringing_at_every_tick()
    {
        var clip = Clip(Particle, takes: 8, rest: 0.9, tiring: 0.7);
        for (var tick = 0; tick < 600; tick++)
        {
            _mixer.Play(clip);
            Tick(1);
        }
        // The gap alone would let 120 voices start in these 600 ticks, and six at once about 60,
        // so the lower count comes from tiring.
        Assert.InRange(_device.Voices.Count, 40, 55);
        Assert.Equal(1, _device.Voices[0].Levels.Volume);
        Assert.Equal(0.398, _device.Voices[^1].Levels.Volume, 0.001);       // 8 dB softer
    }

    [Fact]
    public void The_music_steps_back_as_far_as_the_most_important_sound_asks_and_returns()
    {
        _mixer.Start(Clip(Music, isLoop: true));
        _mixer.Play(Clip(Event));
        _mixer.Play(Clip(Reward));
        Tick(20);
        // The volume for 5 dB is 10^(-5/20) = 0.562. Adding both steps would give 0.447.
        Assert.Equal(0.562, _device.Voices[0].Levels.Volume, 0.001);        // 5 dB, not 7
        Tick(130);
        Assert.Equal(1, _device.Voices[0].Levels.Volume, 0.001);

        // A reward that nobody can hear must not push the music back.
        _mixer.SFXVolume.Ratio = 0;
        _mixer.Play(Clip(Reward));
        Tick(20);
        Assert.Equal(1, _device.Voices[0].Levels.Volume, 0.001);
    }

    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(35, 1, 0.6)]
    [InlineData(122.5, 0.25, 0.6)]
    [InlineData(-122.5, 0.25, -0.6)]
    [InlineData(210, 0, 0.6)]
    [InlineData(5000, 0, 0.6)]
    public void Distance_and_side_are_heard(float x, float volume, float pan)
    {
        _mixer.Listener = new AudioListener(new Vector3(0, 0, 7), Vector3.UnitX);
        // The y of 180 doesn't count, or x = 0 would not be at full volume. At 122.5, midway
        // between 35 and 210, the volume is one half squared.
        _mixer.Start(Clip(World, isLoop: true), place: new AudioPlace(new Vector3(x, 180, 7)));
        var levels = _device.Voices.Single().Levels;
        Assert.Equal((volume, pan), (levels.Volume, levels.Pan));
    }

    [Fact]
    public void Only_the_nearest_loops_of_the_world_sound()
    {
        _mixer.Listener = new AudioListener(Vector3.Zero, Vector3.UnitX);
        var sounds = Enumerable.Range(1, 4)
            .Select(n => _mixer.Start(Clip(World, isLoop: true), place: new AudioPlace(new Vector3(0, 0, n)))).ToArray();
        Tick(15);
        // The fourth loop has a voice too, but a silent one, so it can fade in when a nearer loop
        // stops.
        Assert.Equal([1, 1, 1, 0], _device.Voices.Select(voice => voice.Levels.Volume));
        sounds[0].Stop();
        Tick(40);
        Assert.Equal([1, 1, 1], _device.Playing.Select(voice => voice.Levels.Volume));
    }

    [Fact]
    public void Volumes_never_jump()
    {
        var music = _mixer.Start(Clip(Music, isLoop: true));
        _mixer.AmbientVolume.Ratio = 0;
        ExpectSlideTo(AudioVolume.Muted);
        _mixer.AmbientVolume.Ratio = 1;
        ExpectSlideTo(1);
        music.Pause();
        ExpectSlideTo(0);
        Assert.True(_device.Voices[0].IsPaused);
        music.Resume();
        Assert.False(_device.Voices[0].IsPaused);
        ExpectSlideTo(1);
        music.Stop();
        ExpectSlideTo(0);
        Assert.Empty(_device.Playing);

        // A full slide takes 15 ticks, so one tick may change the volume by at most 1/15, about
        // 0.067.
        void ExpectSlideTo(float volume)
        {
            for (var tick = 0; tick < 15; tick++)
            {
                var before = _device.Voices[0].Levels.Volume;
                Tick(1);
                Assert.InRange(Math.Abs(_device.Voices[0].Levels.Volume - before), 0, 0.067f);
            }
            Assert.Equal(volume, _device.Voices[0].Levels.Volume, 0.0001);
        }
    }

    /// <summary>
    /// Files are named after the number of their take, so a recorded voice tells which take was
    /// chosen.
    /// </summary>
    private static AudioClip Clip(AudioClipGroup group, int takes = 1, double rest = 0, double tiring = 0, bool isLoop = false) => new()
    {
        Name = "clip",
        Group = group,
        Files = [.. Enumerable.Range(0, takes).Select(take => $"{take}")],
        Seconds = 1,
        IsLoop = isLoop,
        Rest = rest,
        Tiring = tiring
    };

    /// <summary>
    /// Returns the tick of each start, with voices begun before the first run at tick 0. Clearing
    /// the record keeps a voice from being reported twice, while the mixer still counts it.
    /// </summary>
    private IEnumerable<int> StartsWithin(int ticks)
    {
        for (var tick = 0; tick < ticks; tick++)
        {
            for (var i = 0; i < _device.Voices.Count; i++) yield return tick;
            _device.Voices.Clear();
            Tick(1);
        }
    }

    private void Tick(int count)
    {
        for (var i = 0; i < count; i++) _mixer.Run();
    }
}
