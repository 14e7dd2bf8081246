using System.Text.Json;

namespace Quenvell.Game;

/// <summary>Keeps the documents as JSON files in a folder, which may be one that another program carries elsewhere.</summary>
public sealed class FolderDocuments(CloudDocumentsSO configuration, HostFolders folders) : ICloudDocuments
{
    private static readonly JsonSerializerOptions Options = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    private readonly string _folder = Path.Combine(folders.Settings, configuration.Folder);

    public async Task Write<T>(T document, params IReadOnlyList<string> path)
    {
        var file = Path.Combine([_folder, .. path.Select(NameOf)]) + ".json";
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        // Whoever watches the folder sees whole documents only.
        var unfinished = $"{file}.{Guid.NewGuid():N}";
        await File.WriteAllBytesAsync(unfinished, JsonSerializer.SerializeToUtf8Bytes(document, Options));
        File.Move(unfinished, file, overwrite: true);
    }

    // A name is never a way to another folder.
    private static string NameOf(string part) => Uri.EscapeDataString(part).Replace(".", "%2E", StringComparison.Ordinal);
}
