/*
 * Runs one of three commands, chosen by the first argument. Rendering writes the clips to the
 * folder first and then reads them back, so that the index and the measurements describe the
 * stored files. The folder path is relative, hence the need to start in the repository.
 */
using System.Collections.Concurrent;
using Corvamere.Sounds;

const string usage = """
    Makes the game's sounds. Run it in the folder of the repository:

      render [WORD...]    makes the clips with one of these words in their name, or all, and measures them
      measure [WORD...]   measures the files as they are; the exit code is the number of those outside the limits
      tour FILE           writes a minute of play to a WAV file, mixed as the game does it
    """;

var folder = new ClipFolder(Path.Combine("content", "Audio"));
switch (args)
{
    case ["render", .. var words]:
        Render(words);
        // The index takes in all clips, not only those just rendered, so the files of the others
        // are read too.
        folder.WriteIndex(ReadAll());
        return Measure(words);
    case ["measure", .. var words]:
        return Measure(words);
    case ["tour", var file]:
        Wav.Write(file, Tour.Play(folder));
        return 0;
    default:
        Console.WriteLine(usage);
        return 1;
}

void Render(string[] words)
{
    // One at a time for each core, since a piece of music takes as long as a hundred effects.
    var wanted = Clips.All.Where(clip => IsWanted(clip, words)).SelectMany(clip => Enumerable.Range(0, clip.Takes).Select(take => (clip, take)));
    Parallel.ForEach(Partitioner.Create(wanted, EnumerablePartitionerOptions.NoBuffering), one =>
    {
        var sound = one.clip.Make(one.take);
        // Cut before the loudness is measured below. A ring keeps its full length, since that
        // length is its loop.
        if (!sound.IsRing) sound.Trimmed();
        // The gain is the target minus the measured level: a clip at -26 with a target of -20 is
        // raised by 6 dB.
        folder.Write(one.clip.File(one.take), sound.Louder(one.clip.Loudness - Loudness.Of(sound)));
    });
}

int Measure(string[] words)
{
    // Everything is read even when words are given, because the report gets all the music besides
    // the wanted takes.
    var takes = ReadAll();
    return Report.Print(takes.Where(take => IsWanted(take.Clip, words)), takes.Where(take => take.Clip.Group.IsMusic));
}

Take[] ReadAll() =>
[
    .. Clips.All.SelectMany(clip => Enumerable.Range(0, clip.Takes).Select(take => (Clip: clip, File: clip.File(take))))
        .AsParallel().AsOrdered().Select(take => new Take(take.Clip, take.File, folder.Read(take.File, take.Clip.IsLoop)))
];

static bool IsWanted(Clip clip, string[] words) => words.Length == 0 || words.Any(word => clip.Name.Contains(word, StringComparison.OrdinalIgnoreCase));
