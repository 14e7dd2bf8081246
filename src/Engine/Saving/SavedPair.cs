namespace Corvamere.Engine;

/// <summary>An entry of a map whose keys are records, as it lies in a file.</summary>
public readonly record struct SavedPair<TKey, TValue>(TKey Key, TValue Value);
