using System.Text.Json.Serialization.Metadata;

namespace Corvamere.Engine;

/// <summary>How and how often values are saved.</summary>
public sealed record SaveSettings
{
    private static readonly IJsonTypeInfoResolver NoTypes = JsonTypeInfoResolver.Combine();

    /// <summary>Seconds of unpaused game time between two regular saves.</summary>
    public double IntervalSeconds { get; init; } = 10;

    /// <summary>Least time between two requested saves.</summary>
    public TimeSpan RequestSpacing { get; init; } = TimeSpan.FromSeconds(0.5);

    /// <summary>The extension of the save files, without the dot.</summary>
    public string Extension { get; init; } = "dat";

    /// <summary>Names of all possible files, without extension. They are all read at the start, so that a file that can't be read is noticed then.</summary>
    public IReadOnlyList<string> Files { get; init; } = [];

    /// <summary>
    /// Type information that was generated at compile time. Values of other types are written by reflection, which allocates an object for each number.
    /// </summary>
    public IJsonTypeInfoResolver Types { get; init; } = NoTypes;

    /// <summary>Whether files are compressed when written. Both formats can always be read.</summary>
    public bool Compressed { get; init; }

    /// <summary>
    /// The player's pass phrases. The first one enciphers the files; if it is empty, the files aren't enciphered. The others only open files that were
    /// enciphered with them earlier.
    /// </summary>
    public IReadOnlyList<string> PassPhrases { get; init; } = [];
}
