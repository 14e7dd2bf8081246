using System.Text.Json.Serialization.Metadata;

namespace Corvamere.Engine;

/// <summary>How and how often values are saved.</summary>
public sealed record SaveSettings
{
    private static readonly IJsonTypeInfoResolver NoTypes = JsonTypeInfoResolver.Combine();

    /// <summary>Seconds of unpaused time between two ordinary saves.</summary>
    public double IntervalSeconds { get; init; } = 10;

    /// <summary>The least time between two saves that somebody asked for.</summary>
    public TimeSpan RequestSpacing { get; init; } = TimeSpan.FromSeconds(0.5);

    /// <summary>The extension of the save files, without the point.</summary>
    public string Extension { get; init; } = "dat";

    /// <summary>The files that there may be, without extension. All are read at the start: one that can't be must not turn up later.</summary>
    public IReadOnlyList<string> Files { get; init; } = [];

    /// <summary>The types of values that the compiler has prepared. Others are looked into while the game runs, which makes an object of each number.</summary>
    public IJsonTypeInfoResolver Types { get; init; } = NoTypes;

    /// <summary>Packs the files. Files of either kind can be read whatever is set here.</summary>
    public bool Compressed { get; init; }

    /// <summary>
    /// The player's own words. The first ones encipher the files; where they are empty, the files are readable. The others only open what
    /// was enciphered with them before.
    /// </summary>
    public IReadOnlyList<string> PassPhrases { get; init; } = [];
}
