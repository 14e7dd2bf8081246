using System.Text.Json;

namespace Quenvell.Game;

/// <summary>Keeps the documents as JSON files in a folder, which may be one that another program carries elsewhere.</summary>
public sealed class FolderDocuments(CloudDocumentsSO configuration, HostFolders folders) : ICloudDocuments
{
    private static readonly JsonSerializerOptions Options = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase, PropertyNameCaseInsensitive = true };

    private readonly string _folder = Path.Combine(folders.Settings, configuration.Folder);

    public async Task Write<T>(T document, params IReadOnlyList<string> path)
    {
        var file = FileOf(path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        // Whoever watches the folder sees whole documents only.
        var unfinished = $"{file}.{Guid.NewGuid():N}";
        try
        {
            await File.WriteAllBytesAsync(unfinished, JsonSerializer.SerializeToUtf8Bytes(document, Options));
            File.Move(unfinished, file, overwrite: true);
        }
        finally
        {
            File.Delete(unfinished); // A full disk has taken only a part of it.
        }
    }

    public async Task<T?> Take<T>(params IReadOnlyList<string> path) where T : class
    {
        var file = FileOf(path);
        if (!File.Exists(file)) return null;
        var document = JsonSerializer.Deserialize<T>(await File.ReadAllBytesAsync(file), Options);
        // Of two who have read it, only one can move it away.
        var taken = $"{file}.{Guid.NewGuid():N}";
        try
        {
            File.Move(file, taken);
        }
        catch (FileNotFoundException)
        {
            return null;
        }

        File.Delete(taken);
        return document;
    }

    private string FileOf(IReadOnlyList<string> path) => Path.Combine([_folder, .. path.Select(NameOf)]) + ".json";

    // A name is never a way to another folder.
    private static string NameOf(string part) => Uri.EscapeDataString(part).Replace(".", "%2E", StringComparison.Ordinal);
}
