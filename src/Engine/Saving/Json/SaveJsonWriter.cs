using System.Buffers;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Corvamere.Engine;

/// <summary>Writes values as JSON, one at a time, always into the same memory.</summary>
internal sealed class SaveJsonWriter
{
    private readonly IJsonTypeInfoResolver _types;
    private readonly ArrayBufferWriter<byte> _memory = new();
    private readonly Utf8JsonWriter _writer;

    public SaveJsonWriter(IJsonTypeInfoResolver types)
    {
        // The serializer only writes valid JSON, so checking it would be a waste of time.
        (_types, _writer) = (types, new Utf8JsonWriter(_memory, new JsonWriterOptions { SkipValidation = true }));
    }

    /// <summary>The JSON of the last value.</summary>
    public ReadOnlySpan<byte> Written => _memory.WrittenSpan;

    /// <summary>Returns the value as JSON, which is only valid until the next call.</summary>
    public ReadOnlySpan<byte> Write(object? value, Type type)
    {
        _memory.ResetWrittenCount();
        _writer.Reset();
        JsonSerializer.Serialize(_writer, value, type, SaveJson.Writing(_types));
        _writer.Flush();
        return Written;
    }
}
