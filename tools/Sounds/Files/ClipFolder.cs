/*
 * Stores sounds as QOA files in one folder, reads them back, and writes the index clips.json
 * beside them. The index is built from finished takes, because it needs the length of each sound.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Corvamere.Engine;

namespace Corvamere.Sounds;

/// <summary>The folder from which the game reads its sounds.</summary>
internal sealed class ClipFolder(string path)
{
    /// <summary>
    /// Zeros and false values are left out of the index, so whoever reads it must take a missing
    /// value as the default.
    /// </summary>
    private static readonly JsonSerializerOptions Options = new() { WriteIndented = true, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault };

    public void Write(string file, Sound sound) => File.WriteAllBytes(Path.Combine(path, file), QoaWriter.Pack(sound));

    /// <summary>
    /// The file doesn't say whether it holds a ring, so the caller must know.
    /// </summary>
    public Sound Read(string file, bool isRing)
    {
        var sound = QoaReader.Unpack(File.ReadAllBytes(Path.Combine(path, file)));
        return isRing ? sound.Closed() : sound;
    }

    /// <summary>Tells the game which clips there are and how to mix them.</summary>
    public void WriteIndex(IEnumerable<Take> takes)
    {
        // Groups twice, so that eight takes of CollectSound become one clip with eight files under
        // Particle.
        var groups = takes.GroupBy(take => take.Clip).GroupBy(clip => clip.Key.Group);
        File.WriteAllText(Path.Combine(path, "clips.json"), JsonSerializer.Serialize(groups.ToDictionary(group => group.Key.Name, Describe), Options) + "\n");
    }

    private static AudioClipGroup Describe(IGrouping<ClipGroup, IGrouping<Clip, Take>> group) => new()
    {
        IsMusic = group.Key.IsMusic,
        AtOnce = group.Key.AtOnce,
        Gap = group.Key.Gap,
        StepBack = group.Key.StepBack,
        Clips = group.ToDictionary(clip => clip.Key.Name, Describe),
    };

    /// <summary>
    /// Length is that of the longest take, in seconds to three decimals.
    /// </summary>
    private static AudioClip Describe(IGrouping<Clip, Take> takes) => new()
    {
        Files = [.. takes.Select(take => take.File)],
        Seconds = Math.Round(takes.Max(take => take.Sound.Seconds), 3),
        IsLoop = takes.Key.IsLoop,
        Rest = takes.Key.Rest,
        Tiring = takes.Key.Tiring,
        Sway = takes.Key.Sway,
    };
}
