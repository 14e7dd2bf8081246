namespace Corvamere.Engine;

/// <summary>An entry of a map whose keys are records, as it is written to a file.</summary>
public sealed class SavedPair<TKey, TValue>
{
    public TKey Key = default!;

    public TValue Value = default!;
}
