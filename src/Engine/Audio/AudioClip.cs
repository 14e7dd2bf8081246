using System.Text.Json.Serialization;

namespace Corvamere.Engine;

/// <summary>A kind of sound: its takes and how it behaves when it comes often.</summary>
public sealed class AudioClip
{
    [JsonIgnore]
    public string Name { get; internal set; } = "";

    [JsonIgnore]
    public AudioClipGroup Group { get; internal set; } = new();

    /// <summary>The takes. With a rest they come in order, else by chance.</summary>
    public IReadOnlyList<string> Files { get; set; } = [];

    /// <summary>The length of the longest take.</summary>
    public double Seconds { get; init; }

    public bool IsLoop { get; init; }

    /// <summary>After so many seconds of silence the takes begin again and the clip is no longer tired.</summary>
    public double Rest { get; init; }

    /// <summary>By how many decibels each repetition is softer.</summary>
    public double Tiring { get; init; }

    /// <summary>How far the pitch may differ by chance, as a part of it.</summary>
    public double Sway { get; init; }
}
