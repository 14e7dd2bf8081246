using System.Text.Json.Serialization;

namespace Corvamere.Engine;

/// <summary>An entry of a map whose keys are records, as it is written to a file.</summary>
public sealed class SavedPair<TKey, TValue>
{
    [JsonRequired]
    public TKey Key = default!;

    [JsonRequired]
    public TValue Value = default!;
}
