using System.Buffers;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Corvamere.Engine;

/// <summary>One file: its own name, a checksum, and its keys in order, each with the JSON of its value.</summary>
/// <param name="Name">What the file was written as; null in older ones.</param>
/// <param name="IsWhole">The checksum fits. A file without one, as somebody writes by hand, is believed.</param>
internal sealed record SaveText(string? Name, Dictionary<string, byte[]> Entries, bool IsWhole)
{
    private const string File = "file", Checksum = "checksum";

    public static byte[] Write(string name, IReadOnlyCollection<KeyValuePair<string, byte[]>> entries)
    {
        var file = new ArrayBufferWriter<byte>();
        using (var writer = new Utf8JsonWriter(file, new JsonWriterOptions { Indented = true }))
        {
            writer.WriteStartObject();
            writer.WriteString(File, name);
            writer.WriteString(Checksum, Sum(entries));
            foreach (var (key, value) in entries)
            {
                writer.WritePropertyName(key);
                writer.WriteRawValue(value, skipInputValidation: true);
            }

            writer.WriteEndObject();
        }

        return file.WrittenSpan.ToArray();
    }

    public static SaveText Read(byte[] file)
    {
        // Some editors put a mark before the text.
        using var document = JsonDocument.Parse(file.AsMemory(file.AsSpan().StartsWith(Encoding.UTF8.Preamble) ? Encoding.UTF8.Preamble.Length : 0));
        Dictionary<string, byte[]> entries = [];
        string? name = null, sum = null;
        foreach (var property in document.RootElement.EnumerateObject())
        {
            if (property.NameEquals(File)) name = property.Value.ToString();
            else if (property.NameEquals(Checksum)) sum = property.Value.ToString();
            else entries[property.Name] = JsonMarshal.GetRawUtf8Value(property.Value).ToArray();
        }

        return new SaveText(name, entries, sum is null || sum == Sum(entries));
    }

    private static string Sum(IEnumerable<KeyValuePair<string, byte[]>> entries)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var (key, value) in entries)
        {
            hash.AppendData(Encoding.UTF8.GetBytes(key));
            hash.AppendData(value);
        }

        return Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 8));
    }
}
