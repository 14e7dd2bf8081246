using System.Text.Json;

namespace Quenvell.Game;

/// <summary>Stores the documents as JSON files in a folder, which another program may synchronize.</summary>
public sealed class FolderDocuments(CloudDocumentsSO configuration, HostFolders folders) : ICloudDocuments
{
    private static readonly JsonSerializerOptions Options = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase, PropertyNameCaseInsensitive = true };

    private readonly string _folder = Path.Combine(folders.Settings, configuration.Folder);

    public async Task Write<T>(T document, params IReadOnlyList<string> path)
    {
        var file = FileOf(path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        // The document is renamed when it is complete, since another program may watch the folder.
        var unfinished = $"{file}.{Guid.NewGuid():N}";
        try
        {
            await File.WriteAllBytesAsync(unfinished, JsonSerializer.SerializeToUtf8Bytes(document, Options));
            File.Move(unfinished, file, overwrite: true);
        }
        finally
        {
            File.Delete(unfinished); // Exists only if writing has failed, for example because the disk is full.
        }
    }

    public async Task<T?> Take<T>(params IReadOnlyList<string> path) where T : class
    {
        var file = FileOf(path);
        if (!File.Exists(file)) return null;
        var document = JsonSerializer.Deserialize<T>(await File.ReadAllBytesAsync(file), Options);
        // If two callers have read the document, only one of them can move it.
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

    // Escapes a part of the path, so that it can't lead to another folder.
    private static string NameOf(string part) => Uri.EscapeDataString(part).Replace(".", "%2E", StringComparison.Ordinal);
}
