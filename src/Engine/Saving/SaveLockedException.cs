namespace Corvamere.Engine;

/// <summary>The save files are whole, but the pass phrase that opens them is missing or another one.</summary>
public sealed class SaveLockedException(string message) : IOException(message);
