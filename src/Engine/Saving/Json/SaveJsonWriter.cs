using System.Buffers;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Corvamere.Engine;

/// <summary>Writes one value after the other into the same memory.</summary>
internal sealed class SaveJsonWriter
{
    private readonly IJsonTypeInfoResolver _types;
    private readonly ArrayBufferWriter<byte> _memory = new();
    private readonly Utf8JsonWriter _writer;

    public SaveJsonWriter(IJsonTypeInfoResolver types)
    {
        // The serializer makes no mistakes that would have to be looked for.
        (_types, _writer) = (types, new Utf8JsonWriter(_memory, new JsonWriterOptions { SkipValidation = true }));
    }

    /// <summary>What was written last.</summary>
    public ReadOnlySpan<byte> Written => _memory.WrittenSpan;

    /// <summary>The value as JSON, good until the next one.</summary>
    public ReadOnlySpan<byte> Write(object? value, Type type)
    {
        _memory.ResetWrittenCount();
        _writer.Reset();
        JsonSerializer.Serialize(_writer, value, type, SaveJson.Writing(_types));
        _writer.Flush();
        return Written;
    }
}
