using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvamere.Engine;

/// <summary>
/// Lets a configuration refer to another one by its key instead of containing it. Doesn't handle the type that is being read itself, which would never end.
/// </summary>
internal sealed class AssetConverter(Type itself) : JsonConverterFactory
{
    public override bool CanConvert(Type typeToConvert) => typeToConvert != itself && typeToConvert.IsAssignableTo(typeof(IConfigurationAsset));

    public override JsonConverter CreateConverter(Type typeToConvert, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Converter<>).MakeGenericType(typeToConvert))!;

    private sealed class Converter<T> : JsonConverter<T> where T : class
    {
        public override T? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
            reader.TokenType == JsonTokenType.String
                ? Configurations.ReadNamed<T>(reader.GetString()!)
                : JsonSerializer.Deserialize<T>(ref reader, Configurations.OptionsFor(typeof(T)));

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
            throw new NotSupportedException("Configurations are only read.");
    }
}
