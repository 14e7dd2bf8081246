/*
 * Converts int-based enums to and from JSON numbers and refuses undefined values. A token that
 * isn't a number raises a plain JsonException, while an undefined number raises
 * UnknownKindException, which lets callers keep the part instead of treating it as damaged.
 */
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvamere.Engine;

/// <summary>Saves kinds as numbers. The game never gets a kind that this version doesn't know.</summary>
internal sealed class KnownKindConverter : JsonConverterFactory
{
    /// <summary>
    /// Unsafe.BitCast needs both types to have the same size, so enums based on byte or long must
    /// not get here.
    /// </summary>
    public override bool CanConvert(Type typeToConvert) => typeToConvert.IsEnum && Enum.GetUnderlyingType(typeToConvert) == typeof(int);

    public override JsonConverter CreateConverter(Type typeToConvert, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Converter<>).MakeGenericType(typeToConvert))!;

    private sealed class Converter<TKind> : JsonConverter<TKind> where TKind : struct, Enum
    {
        public override TKind Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
        {
            if (reader.TokenType != JsonTokenType.Number) throw new JsonException("A kind is a number.");
            // For 1.5 or 3000000000 TryGetInt32 fails and the default is a mere filler. The second
            // call below rejects it even if zero is a defined kind.
            var kind = reader.TryGetInt32(out var number) ? Unsafe.BitCast<int, TKind>(number) : default;
            return reader.TryGetInt32(out _) && Enum.IsDefined(kind) ? kind : throw new UnknownKindException($"There is no such {typeof(TKind).Name}.");
        }

        public override void Write(Utf8JsonWriter writer, TKind value, JsonSerializerOptions options) =>
            writer.WriteNumberValue(Unsafe.BitCast<TKind, int>(value));
    }
}
