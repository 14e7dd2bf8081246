using System.Buffers;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Corvamere.Engine;

/// <summary>Writes one value after the other into the same memory.</summary>
internal sealed class SaveJsonWriter(IJsonTypeInfoResolver types)
{
    // The serializer makes no mistakes that would have to be looked for.
    private static readonly JsonWriterOptions Trusting = new() { SkipValidation = true };

    private readonly ArrayBufferWriter<byte> _memory = new();

    /// <summary>The value as JSON, good until the next one.</summary>
    public ReadOnlySpan<byte> Write(object? value, Type type)
    {
        _memory.ResetWrittenCount();
        using (var writer = new Utf8JsonWriter(_memory, Trusting)) JsonSerializer.Serialize(writer, value, type, SaveJson.Writing(types));
        return _memory.WrittenSpan;
    }
}
