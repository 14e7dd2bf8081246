namespace Corvamere.Engine;

/// <summary>The save files are intact, but the pass phrase that opens them is missing or wrong.</summary>
public sealed class SaveLockedException(string message) : IOException(message);
