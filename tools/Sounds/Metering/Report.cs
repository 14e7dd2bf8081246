namespace Corvamere.Sounds;

/// <summary>Compares the files with the limits for pleasant sounds, and prints the results.</summary>
internal static class Report
{
    private const double HighestPeak = -2, MostOutside = -30, LeastAbove = 3;

    /// <returns>The number of files outside the limits.</returns>
    public static int Print(IEnumerable<Take> takes, IEnumerable<Take> music)
    {
        var tracks = music.AsParallel().AsOrdered().Select(track => Spectrum.Fullest(track.Sound)).ToArray();
        Console.WriteLine($"{"file",-44}{"sec",6}{"loud",7}{"peak",7}{"<40",6}{">12k",6}{"centre",8}  above each track, or seam");
        var lines = takes.AsParallel().AsOrdered().Select(take => Line(take.File, take.Sound, tracks)).ToArray();
        foreach (var (text, isGood) in lines) Console.WriteLine(text + (isGood ? "" : "  <- outside the limits"));
        return lines.Count(line => !line.IsGood);
    }

    private static (string Text, bool IsGood) Line(string name, Sound sound, double[][] tracks)
    {
        var (deep, high, centre) = Spectrum.Balance(sound);
        var peak = Loudness.Peak(sound);
        var (last, isGood) = sound.IsRing ? SeamOf(sound) : AboveMusic(sound, tracks);
        var text = $"{name,-44}{sound.Seconds,6:0.00}{Loudness.Of(sound),7:0.0}{peak,7:0.0}{deep,6:0}{high,6:0}{centre,8:0}  {last}";
        return (text, isGood && peak <= HighestPeak && deep <= MostOutside && high <= MostOutside);
    }

    private static (string Text, bool IsGood) AboveMusic(Sound sound, double[][] tracks)
    {
        var above = tracks.Select(track => Spectrum.Above(sound, track)).ToArray();
        return (string.Concat(above.Select(db => $"{db,5:0}")), above.All(db => db >= LeastAbove));
    }

    /// <summary>
    /// Compares the sharpest edge within five milliseconds of a ring's seam with the sharpest one elsewhere, in decibels. Above 0 the seam clicks.
    /// </summary>
    private static (string Text, bool IsGood) SeamOf(Sound ring)
    {
        const int near = Sound.Rate / 200;
        const float nothing = 1e-6f;
        var seam = ring.Copy().High(9000).Channels.Max(c =>
            20 * Math.Log10((Math.Max(c[..near].Max(Math.Abs), c[^near..].Max(Math.Abs)) + nothing) / (c[near..^near].Max(Math.Abs) + nothing)));
        return ($"{seam,5:0}", seam <= 0);
    }
}
