using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvamere.Engine;

/// <summary>Writes vectors as lists of their numbers.</summary>
internal sealed class VectorConverter : JsonConverterFactory
{
    public override bool CanConvert(Type typeToConvert) => typeToConvert == typeof(Vector2) || typeToConvert == typeof(Vector3);

    public override JsonConverter CreateConverter(Type typeToConvert, JsonSerializerOptions options) =>
        typeToConvert == typeof(Vector2)
            ? new Converter<Vector2>(2, static n => new Vector2(n), static (v, n) => v.CopyTo(n))
            : new Converter<Vector3>(3, static n => new Vector3(n), static (v, n) => v.CopyTo(n));

    private sealed class Converter<T>(int length, Func<float[], T> make, Action<T, float[]> take) : JsonConverter<T>
    {
        public override T Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
        {
            var numbers = JsonSerializer.Deserialize<float[]>(ref reader, options);
            return numbers?.Length == length ? make(numbers) : throw new JsonException($"{length} numbers are needed");
        }

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options)
        {
            var numbers = new float[length];
            take(value, numbers);
            JsonSerializer.Serialize(writer, numbers, options);
        }
    }
}
