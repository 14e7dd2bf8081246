/*
 * Composes four looping pieces, each in a ring of fixed length. A piece lays chords with
 * PlayChords, adds colours of its own, and sends the mix through Chorus and Shimmer.
 * Ensemble.InHall then joins it with a separate track of bells, so the bells skip those two
 * effects but share the reverb.
 */
namespace Corvamere.Sounds;

/// <summary>The four pieces of music.</summary>
internal static class Tracks
{
    /// <summary>
    /// Chord count times spacing fills this length: 8 × 9 s or 6 × 12 s. As a double it also keeps
    /// turns / Ring from being cut to 0.
    /// </summary>
    private const double Ring = 72;

    /// <summary>One point, then everything.</summary>
    public static Sound Title()
    {
        const double ring = 60, bang = 5.8;                         // until the bang everything fits into a single point
        var title = Sound.Ring(ring);
        title.Add(Tone(7.5, Hz("D5"), Swell(5.6, 7.5) * Wobble(0.3, 1.5)), db: -6)
            .Add(Noise(bang + 0.4, Swell(bang, bang + 0.4)).Band(Glide(300, 2400, bang), 2), db: -24);
        // The five chords start 9.2 s apart, the last at 42.6 s. With up to 0.6 s of delay and 5 s
        // of fall it ends by 57.4 s, inside the ring, so no chord sounds under the opening point.
        title.PlayChords(bang, 9.2, Wave.Warm, -4, 1, 1.2,
            "D2 A2 D3 A3 E4 F#4 A4", "B2 F#3 D4 E4 A4", "G2 D3 B3 D4 F#4", "A2 E3 B3 D4 E4", "D2 A2 F#3 A3 D4 E4");
        var bells = Sound.Ring(ring);
        foreach (var (at, notes) in new[] { (bang + 0.5, "D5 A5 E6 B6"), (25.0, "B4 F#5 E6"), (43.4, "D5 A5 E6 F#6") })
        {
            foreach (var (n, hertz) in Chord(notes).Index())
                bells.Add(Bell(hertz, 4, 0.35), at + n * 0.62, 1 - 1.5 * n, n % 2 - 0.5);
        }

        return Ensemble.InHall(title.Chorus().Shimmer(-14), bells, 4, -7);
    }

    /// <summary>Warm, close and crowded; the soup simmers.</summary>
    public static Sound Plasma()
    {
        var plasma = Sound.Ring(Ring);
        plasma.PlayChords(0, 9, Wave.Warm, -5, 2, 3,
            "B2 F#3 A3 D4 E4", "G2 D3 B3 D4 F#4", "D2 A2 F#3 A3 E4", "A2 E3 B3 D4 E4",
            "E2 B2 F#3 B3 D4", "G2 D3 A3 D4 F#4", "B2 F#3 B3 D4 A4", "A2 E3 A3 D4 E4");
        var (simmer, random) = (Sound.Ring(Ring), new Random(12));
        // Gaps average 0.35 s, which gives about 200 bubbles. All draws share one generator, so an
        // extra draw in the loop changes every later bubble.
        for (var at = 0.0; at < Ring; at += 0.7 * random.NextDouble())
        {
            var pitch = 180 * Math.Pow(2, 1.8 * random.NextDouble());
            var bubble = Tone(0.16, Glide(pitch, pitch * 1.7, 0.14), Swell(0.03, 0.16));
            simmer.Add(bubble, at, -22 - 10 * random.NextDouble(), 1.8 * random.NextDouble() - 0.9);
        }

        return Ensemble.InHall(plasma.Chorus().Shimmer(-18).Add(simmer), Ensemble.Bells(Ring, 3, 4, 8, -3, 2, 0.25), 3.5, -8);
    }

    /// <summary>Cool glass with room between the notes; electrons pass from side to side.</summary>
    public static Sound Atom()
    {
        var atom = Sound.Ring(Ring);
        atom.PlayChords(0, 9, Wave.Hollow, -7, 4, 3.4,
            "D2 A2 D3 A3 E4 B4", "G2 D3 A3 E4 B4", "B2 F#3 E4 A4", "E2 B2 A3 D4 F#4",
            "D2 A2 E3 F#4 A4", "G2 D3 B3 E4 A4", "A2 E3 B3 D4 A4", "A2 E3 D4 F#4 B4");
        foreach (var (note, turns) in new[] { ("A5", 11), ("E6", 13), ("D5", 7) })
        {
            foreach (var side in new[] { -1, 1 })
            {
                // The power of 24 turns a slow cosine into short pulses: a quarter turn from the
                // peak only 0.5^24 is left. The two sides peak 0.06 of a turn apart, about 0.4 s
                // for 11 turns, which makes the note pass across. Whole turns let the loop close.
                var passing = new Curve(t => Math.Pow(0.5 + 0.5 * Math.Cos(Math.Tau * (t * turns / Ring - side * 0.03)), 24));
                atom.Add(Tone(Ring, Whole(note, Ring), passing), db: -17, pan: side);
            }
        }

        return Ensemble.InHall(atom.Chorus(7, 0.2).Shimmer(-10), Ensemble.Bells(Ring, 5, 5, 10, 0, 6, 0.15), 5, -5);
    }

    /// <summary>A low light, far from the next one, and a wind that blows nowhere.</summary>
    public static Sound Space()
    {
        var space = Sound.Ring(Ring);
        foreach (var (note, db, turns) in new[] { ("D2", -5, 2), ("A2", -6, 3), ("D3", -8, 5) })
            space.Add(Tone(Ring, Whole(note, Ring), Wobble(0.4, turns / Ring), Wave.Round), db: db);
        space.PlayChords(0, 12, Wave.Warm, -11, 6, 5,
            "D3 A3 E4 A4", "B2 F#3 D4 F#4", "G2 D3 A3 E4", "D3 A3 F#4 B4", "E3 B3 D4 F#4", "A2 E3 B3 E4");
        foreach (var side in new[] { -1, 1 })
        {
            // The offsets of -0.25 and 0.25 set the two winds half a turn apart, so that one rises
            // while the other sinks.
            var wind = Noise(Ring, Wobble(0.7, 4 / Ring, side * 0.25), side + 4).Closed();
            space.Add(wind.Band(Sweep(900, 1, 3 / Ring, side * 0.2), 2.5), db: -30, pan: side * 0.9);
        }

        // The sparsest bells and the longest hall: 7 to 14 s apart in 8 s of reverb, against 4 to
        // 8 s in 3.5 s for Plasma.
        return Ensemble.InHall(space.Chorus(10, 0.1).Shimmer(-13, 10, 0.6), Ensemble.Bells(Ring, 7, 7, 14, 0, 5, 0.1), 8, -3);
    }
}
