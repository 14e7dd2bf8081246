/*
 * Makes loops for places in the world out of humming tones and noise. Hum lays tones that swell at
 * different rates into a ring, and each sound adds its own noise, chorus and reverb. Swells are
 * counted in turns per ring, so changing a ring's length changes their speed.
 */
namespace Corvamere.Sounds;

/// <summary>Sounds of places in the world.</summary>
internal static class WorldSounds
{
    /// <summary>The turning coils of the hadron collider. Eighteen of them pass in each loop.</summary>
    public static Sound Collider()
    {
        const double ring = 7.2;
        // Eighteen turns in 7.2 s let a coil pass every 0.4 s.
        return Hum(ring, Wave.Warm, 0.5, ("D2", -6, 2), ("A2", -4, 3), ("D3", 0, 18), ("A3", -5, 18), ("E4", -10, 36))
            .Add(Noise(ring, Turns(0.8, 18, ring, 0.5)).Closed().Band(1500, 2), db: -9).Chorus(8, 0.2).Room(1.5, -10);
    }

    /// <summary>A humming whirl of light.</summary>
    public static Sound Singularity()
    {
        const double ring = 10;
        var whirl = Hum(ring, Wave.Hollow, 0.7, ("D3", -4, 3), ("A3", -2, 4), ("D4", -3, 5), ("A4", -7, 7), ("E5", -12, 8), ("B5", -17, 9));
        // Two arms half a turn apart, four turns each, pass every 1.25 s. The sweep's 0.4 × 10 s
        // also makes four turns, so it must change with the ring.
        foreach (var arm in new[] { 0, 0.5 })
            whirl.Add(Noise(ring, Turns(0.6, 4, ring, arm), 3).Closed().Band(Sweep(900, 1, 0.4, arm), 4), db: -4);
        return whirl.Chorus(9, 0.25).Room(3, -6);
    }

    /// <summary>A very low and quiet hum.</summary>
    public static Sound BlackHole()
    {
        const double ring = 10;
        return Hum(ring, Wave.Warm, 0.5, ("A1", -4, 2), ("D2", 0, 3), ("A2", -3, 5), ("D3", -8, 3), ("A3", -14, 4))
            .Add(Noise(ring, Turns(0.6, 2, ring)).Closed().Low(240), db: -2)
            .Add(Tone(ring, Whole("E6", ring), Turns(0.9, 7, ring)), db: -28).High(45).Chorus(12, 0.2).Room(4, -8);
    }

    /// <summary>
    /// Turns are integers, so that every swell is complete where the loop starts again.
    /// </summary>
    private static Sound Hum(double ring, Wave wave, double depth, params (string Note, double Db, int Turns)[] tones)
    {
        var hum = Sound.Ring(ring, 1);
        foreach (var (note, db, turns) in tones) hum.Add(Tone(ring, Whole(note, ring), Turns(depth, turns, ring), wave), db: db);
        return hum;
    }
}
