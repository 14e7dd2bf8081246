using System.Text.Json;

namespace Corvamere.Engine;

/// <summary>A value is valid, but of a kind that only a newer version of the game knows.</summary>
internal sealed class UnknownKindException(string message) : JsonException(message);
