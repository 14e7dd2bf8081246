using System.Text.Json;

namespace Corvamere.Engine;

/// <summary>
/// Something small that is kept on this machine, as JSON in a file of its own. Neither a crash nor a full disk costs what was there
/// before, and the game goes on when the file can't be written.
/// </summary>
public sealed class SettingsFile(string path, ILogger logger)
{
    private static readonly JsonSerializerOptions Options = new()
    {
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
        Converters = { new KnownKeysConverter() },
    };

    /// <summary>What was written last, or null. A file that makes no sense is set aside.</summary>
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

    /// <summary>Leaves an empty file where there was one.</summary>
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
