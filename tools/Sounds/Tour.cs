/*
 * Runs the game's mixer through a scripted minute without a loudspeaker and prints how loud the
 * result is. Play gives the mixer a TourDevice, starts the background and moves the device's clock
 * tick by tick, handing over the clips from Script as they fall due. The device only takes notes
 * meanwhile; the samples are put together after the last tick, when Mix is called.
 */
using Corvamere.Engine;
using Microsoft.Extensions.Logging.Abstractions;

namespace Corvamere.Sounds;

/// <summary>A minute of play, mixed by the game's own rules: to listen to, and to measure what comes together.</summary>
internal static class Tour
{
    private const double Seconds = 60;

    /// <summary>At this volume the game plays every clip.</summary>
    private const float Volume = 0.8f;

    public static Sound Play(ClipFolder folder)
    {
        var device = new TourDevice();
        var mixer = new AudioMixer(device);
        using var content = new ContentFiles("content");
        var library = new AudioLibrary(new Configurations(content), content, NullLogger<AudioLibrary>.Instance);
        mixer.Start(library.Get("QGPBackground"), Volume);
        // Script yields its lines out of order, and the loop below looks only at the head of the
        // queue, so an unsorted late line would hold back earlier ones. Lines with equal times
        // keep their order.
        var script = new Queue<(double At, string Clip)>(Script().OrderBy(line => line.At));
        // Only this loop moves the clock, so a clip starts at the first tick that isn't before its
        // time.
        for (; device.Now < Seconds; device.Now += GameTime.TickSeconds)
        {
            while (script.TryPeek(out var line) && line.At <= device.Now) mixer.Play(library.Get(script.Dequeue().Clip), Volume);
            mixer.Run();
        }

        var mix = device.Mix(folder);
        Console.WriteLine($"a minute of play: loudness {Loudness.Over(mix, Seconds)[0]:0.0}, " +
            $"busiest moment {Loudness.Loudest(mix):0.0}, peak {Loudness.Peak(mix):0.0}");
        return mix;
    }

    private static IEnumerable<(double At, string Clip)> Script()
    {
        var random = new Random(4);
        // Multiplying two random numbers favours short gaps: they range from 0.02 to 0.32 s and
        // average about 0.095 s. The fixed seed repeats them in each run.
        for (var at = 3.0; at < 14; at += 0.02 + 0.3 * random.NextDouble() * random.NextDouble()) yield return (at, "CollectSound");
        yield return (1, "InGameUIBottomButtonsClickSound");
        yield return (1.6, "RemainingButtonsClickSound");
        yield return (14.6, "UnloadStorageSound");
        yield return (15.2, "MissionAccomplishedSound");
        yield return (17.5, "RemainingButtonsClickSound");
        yield return (17.6, "CollectRewards");
        yield return (19, "GuideVoice");
        yield return (21, "GuideVoice");
        yield return (23, "BuildSphere");
        yield return (25, "BoosterUp");
        // The rounds overlap: each landing follows its jump by 0.5 s, and the next jump comes 0.1
        // s later.
        for (var n = 0; n < 5; n++)
        {
            yield return (27.5 + n * 0.25, "MemoryGameCellReveal");
            yield return (29.5 + n * 0.45, "MemoryGameCorrectCellClick");
            yield return (32.6 + n * 0.6, "MemoryGameCharacterJump");
            yield return (33.1 + n * 0.6, "MemoryGameCharacterLandCorrectCell");
        }

        yield return (31.8, "MemoryGameLevelPassed");
        for (var n = 0; n < 3; n++) yield return (36.5 + n * 0.4, "SchrodingerCapsuleTap");
        yield return (37.9, "SchrodingerCapsuleOpen");
        for (var at = 42.0; at < 50; at += GameTime.TickSeconds) yield return (at, "CollectSound");       // a very full field
        foreach (var clip in new[] { "UnloadStorageSound", "MissionAccomplishedSound", "MissionAccomplishedSound", "StarCoreCollectSound", "BuildSphere", "GuideVoice" })
            yield return (50, clip);                                                                        // everything at once
        yield return (54, "ExplosionSound");
    }
}
