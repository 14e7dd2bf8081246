namespace Corvamere.Sounds;

/// <summary>Those who play the background. Chords change every nine seconds or more, share most of their notes and never close.</summary>
internal static class Ensemble
{
    private const double Basses = 140;

    /// <summary>Plays chords one after the other into a ring.</summary>
    /// <param name="silk">How loud the bows are.</param>
    /// <param name="rise">Seconds that a chord takes to come.</param>
    public static void PlayChords(this Sound ring, double start, double each, Wave wave, double silk, int seed, double rise, params string[] chords)
    {
        var random = new Random(seed);
        foreach (var (n, chord) in chords.Index())
        {
            foreach (var hertz in Chord(chord))
                ring.Add(Pad(hertz, each, wave, silk, random, rise, 5), start + n * each + 0.6 * random.NextDouble(), hertz < Basses ? -1 : 0);
        }
    }

    /// <summary>Single bells at uneven distances, each a leap away from the last, so that no tune forms.</summary>
    public static Sound Bells(double seconds, int seed, double least, double most, int low, int high, double bright)
    {
        var (ring, random, last) = (Sound.Ring(seconds), new Random(seed), 0);
        for (var at = 2.0; at < seconds - least / 2; at += least + (most - least) * random.NextDouble())
        {
            var step = last;
            while (Math.Abs(step - last) < 2) step = random.Next(low, high + 1);
            last = step;
            ring.Add(Bell(Step(step), 4.5, bright), at, -1 - 4 * random.NextDouble(), 1.4 * random.NextDouble() - 0.7);
        }

        return ring.Echo(0.75, -8, 3);
    }

    /// <summary>Puts all of them into one hall.</summary>
    public static Sound InHall(Sound pads, Sound bells, double seconds, double db) => pads.Add(bells).High(38).Room(seconds, db, 1.3, 4500);

    /// <summary>One note of three players who never quite agree, and now and then a bow that is heard on its string.</summary>
    private static Sound Pad(double hertz, double seconds, Wave wave, double silk, Random random, double rise, double fall)
    {
        var pad = Sound.Stereo;
        var (apart, detuned) = hertz < Basses ? (0, 0.2) : (1, 1);       // basses stand together and agree
        for (var player = -1; player <= 1; player++)
        {
            var cents = (player * 5 + random.NextDouble() * 2 - 1) * detuned;
            var pitch = hertz * Math.Pow(2, cents / 1200) * Wobble(0.0012, 0.13 + 0.1 * random.NextDouble(), random.NextDouble());
            var loudness = Hold(rise, seconds + fall, fall) * Wobble(0.18, 0.07 + 0.08 * random.NextDouble(), random.NextDouble());
            var bow = Hold(rise * 1.5, seconds, rise) * Wobble(0.7, 0.09 + 0.1 * random.NextDouble(), random.NextDouble());
            pad.Add(Tone(seconds + fall, pitch, loudness, wave, random.NextDouble()), db: -9, pan: player * 0.75 * apart)
                .Add(Tone(seconds, pitch, bow, Wave.Silk, random.NextDouble()), db: -9 + silk, pan: player * -0.9 * apart);
        }

        return pad;
    }
}
