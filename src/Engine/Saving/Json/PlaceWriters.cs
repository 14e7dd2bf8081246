/*
 * Supplies converters that write vectors directly as JSON objects with one property per
 * coordinate. The generic Writer adds the braces and calls the Write overload for its vector type,
 * which was bound when All was created. SaveJson uses them in the options for writing without
 * unknown parts.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvamere.Engine;

/// <summary>
/// Writes positions without allocating. Nearly all saved values contain positions, and the serializer's own converters create an object for each.
/// </summary>
internal static class PlaceWriters
{
    /// <summary>
    /// SaveJson.Writing picks these by index, so a converter added here has no effect until it is
    /// listed there too.
    /// </summary>
    public static JsonConverter[] All { get; } = [new Writer<Vector2>(Write), new Writer<Vector3>(Write), new Writer<Vector2Int>(Write)];

    private static void Write(Utf8JsonWriter writer, Vector2 place)
    {
        Write(writer, "X"u8, place.X);
        Write(writer, "Y"u8, place.Y);
    }

    private static void Write(Utf8JsonWriter writer, Vector3 place)
    {
        Write(writer, "X"u8, place.X);
        Write(writer, "Y"u8, place.Y);
        Write(writer, "Z"u8, place.Z);
    }

    private static void Write(Utf8JsonWriter writer, Vector2Int place)
    {
        writer.WriteNumber("X"u8, place.X);
        writer.WriteNumber("Y"u8, place.Y);
    }

    private static void Write(Utf8JsonWriter writer, ReadOnlySpan<byte> name, float number)
    {
        // JSON has no number for NaN or infinity, and WriteNumber throws for them. They become
        // strings such as "NaN" or "-Infinity", which SaveJson.Values can read because it allows
        // named literals.
        if (float.IsFinite(number)) writer.WriteNumber(name, number);
        else writer.WriteString(name, number.ToString(CultureInfo.InvariantCulture));
    }

    private sealed class Writer<TPlace>(Action<Utf8JsonWriter, TPlace> write) : JsonConverter<TPlace>
    {
        /// <summary>
        /// Reading goes through SaveJson.Values, which doesn't contain these converters.
        /// </summary>
        public override TPlace Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) => throw new NotSupportedException();

        public override void Write(Utf8JsonWriter writer, TPlace value, JsonSerializerOptions options)
        {
            writer.WriteStartObject();
            write(writer, value);
            writer.WriteEndObject();
        }
    }
}
