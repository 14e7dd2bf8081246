using System.Text.Json;

namespace Corvamere.Engine;

/// <summary>
/// A small JSON file that is kept on this machine. A crash or a full disk doesn't destroy its previous content, and the game continues if the file can't be
/// written.
/// </summary>
public sealed class SettingsFile(string path, ILogger logger)
{
    private static readonly JsonSerializerOptions Options = new()
    {
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
        Converters = { new KnownKeysConverter(), new KnownItemsConverter() },
    };

    /// <summary>Returns what was written last, or null. A file that can't be parsed is renamed.</summary>
    public T? Read<T>() where T : class
    {
        try
        {
            return File.Exists(path) && PlainFile.Read(path) is { Length: > 0 } content ? JsonSerializer.Deserialize<T>(content, Options) : null;
        }
        catch (JsonException exception)
        {
            logger.LogWarning("{File} can't be read and is set aside: {Reason}", path, exception.Message);
            Try(() => File.Move(path, path + ".unread", overwrite: true));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            logger.LogWarning("{File} can't be read: {Reason}", path, exception.Message);
        }

        return null;
    }

    public void Write<T>(T value) where T : class => Replace(JsonSerializer.SerializeToUtf8Bytes(value, Options));

    /// <summary>Empties the file if it exists.</summary>
    public void Clear()
    {
        if (File.Exists(path)) Replace([]);
    }

    private void Replace(byte[] content) => Try(() =>
    {
        File.Delete(path + ".new");
        PlainFile.Write(path + ".new", content);
        File.Move(path + ".new", path, overwrite: true);
    });

    private void Try(Action write)
    {
        try
        {
            write();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            logger.LogWarning("{File} can't be written: {Reason}", path, exception.Message);
        }
    }
}
