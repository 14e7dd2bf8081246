/*
 * Reads the index at the first Get, which also checks the files of every clip, and answers later
 * calls from memory.
 */
namespace Corvamere.Engine;

/// <summary>All clips of the content, by name. Missing files are logged once and stay silent.</summary>
public sealed class AudioLibrary(Configurations configurations, ContentFiles files, ILogger<AudioLibrary> logger)
{
    private const string Folder = "Audio/";

    /// <summary>The file that lists the clips.</summary>
    private const string Index = Folder + "clips";

    private Dictionary<string, AudioClip>? _clips;

    public AudioClip Get(string name)
    {
        // If Load throws, the field stays null and the next call tries again.
        _clips ??= Load();
        return _clips.TryGetValue(name, out var clip)
            ? clip
            : throw new ContentException($"{Index}.json: there is no clip '{name}'{Suggestion.For(name, _clips.Keys)}");
    }

    private Dictionary<string, AudioClip> Load()
    {
        var clips = configurations.Read<Dictionary<string, AudioClip>>(Index);
        var missing = new List<string>();
        foreach (var clip in clips.Values)
        {
            missing.AddRange(clip.Files.Where(file => !files.Exists(Folder + file)));
            // Except drops the missing names before the rest become paths, and duplicates too: a,
            // a, b with b missing leaves one a. A clip with no files left stays in the library.
            clip.Files = [.. clip.Files.Except(missing).Select(file => files.PathOf(Folder + file))];
        }

        if (missing.Count > 0) logger.LogWarning("These sounds are missing and stay silent: {Files}", string.Join(", ", missing));
        return clips;
    }
}
