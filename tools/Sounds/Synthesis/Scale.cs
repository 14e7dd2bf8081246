namespace Corvamere.Sounds;

/// <summary>The key of the whole game: D major without its seventh note, so that no chord demands a certain next one.</summary>
internal static class Scale
{
    private static readonly int[] Five = [0, 2, 4, 7, 9]; // D, E, F♯, A and B, the notes of all effects.

    /// <summary>The frequency of a note by its name, for example "F#4". A4 is 440 Hz.</summary>
    public static double Hz(string note)
    {
        var tone = "C D EF G A B".IndexOf(note[0]) + (note[1] == '#' ? 1 : 0);
        return 440 * Math.Pow(2, (tone - 9) / 12.0 + (note[^1] - '4'));
    }

    public static double[] Chord(string notes) => [.. notes.Split(' ').Select(Hz)];

    /// <summary>The nearest pitch whose waves fit a whole number of times into the ring.</summary>
    public static double Whole(string note, double ring) => Math.Round(Hz(note) * ring) / ring;

    /// <summary>A note of the scale for effects, which has five notes per octave. Steps are counted from D5.</summary>
    public static double Step(int step)
    {
        var octave = (int)Math.Floor(step / 5.0);
        return Hz("D5") * Math.Pow(2, octave + Five[step - octave * 5] / 12.0);
    }
}
