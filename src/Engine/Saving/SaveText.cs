using System.Buffers;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Corvamere.Engine;

/// <summary>The text of one file: its name, a checksum, and its entries.</summary>
/// <param name="Name">The name under which the file was written. Null in older files.</param>
/// <param name="IsWhole">Whether the checksum is correct. A file without one, for example after it was edited by hand, counts as correct.</param>
internal sealed record SaveText(string? Name, SaveEntries Entries, bool IsWhole)
{
    private const string File = "file", Checksum = "checksum";

    public static void Write(IBufferWriter<byte> file, string name, SaveEntries entries)
    {
        using var writer = new Utf8JsonWriter(file, new JsonWriterOptions { Indented = true });
        writer.WriteStartObject();
        writer.WriteString(File, name);
        writer.WriteString(Checksum, Sum(entries));
        for (var i = 0; i < entries.Count; i++)
        {
            writer.WritePropertyName(entries.KeyAt(i));
            writer.WriteRawValue(entries.JsonAt(i), skipInputValidation: true);
        }

        writer.WriteEndObject();
    }

    public static SaveText Read(byte[] file)
    {
        // Some editors write a byte order mark before the text.
        using var document = JsonDocument.Parse(file.AsMemory(file.AsSpan().StartsWith(Encoding.UTF8.Preamble) ? Encoding.UTF8.Preamble.Length : 0));
        var entries = new SaveEntries();
        string? name = null, sum = null;
        foreach (var property in document.RootElement.EnumerateObject())
        {
            if (property.NameEquals(File)) name = property.Value.ToString();
            else if (property.NameEquals(Checksum)) sum = property.Value.ToString();
            else entries.Put(property.Name, JsonMarshal.GetRawUtf8Value(property.Value));
        }

        return new SaveText(name, entries, sum is null || sum == Sum(entries));
    }

    private static string Sum(SaveEntries entries)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        for (var i = 0; i < entries.Count; i++)
        {
            hash.AppendData(Encoding.UTF8.GetBytes(entries.KeyAt(i)));
            hash.AppendData(entries.JsonAt(i));
        }

        return Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 8));
    }
}
