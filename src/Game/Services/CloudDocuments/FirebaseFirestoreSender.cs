using System.Security.Cryptography;
using System.Text;

namespace Quenvell.Game;

/// <summary>Copies all save files to the cloud documents when the player asks for it. The game never reads them back.</summary>
public sealed class FirebaseFirestoreSender(
    ICloudDocuments documents, SaveManager saveManager, IHost host, SignalBus signalBus, Lifetime lifetime, Waits waits, TimeProvider clock,
    ILogger<FirebaseFirestoreSender> logger) : IInitializable
{
    private const int MaxChunkSize = 900_000;

    private const string Collection = "save_data";
    private const string Chunks = "chunks";

    private static readonly UTF8Encoding Text = new(encoderShouldEmitUTF8Identifier: false, throwOnInvalidBytes: true);

    public void Initialize() => signalBus.Subscribe<SaveDataFirestoreSenderSignal>(OnSaveDataSenderSignal, lifetime);

    private void OnSaveDataSenderSignal()
    {
        // The identifier is hashed, so that nobody who reads the documents can pretend to be this installation.
        var owner = Convert.ToHexStringLower(SHA256.HashData(Text.GetBytes(host.Identifier)));
        saveManager.SaveNow();
        foreach (var file in Enum.GetValues<SaveFileEnum>()) waits.Start(() => Upload(file, $"{owner}_{file}"));
    }

    /// <summary>A file that can't be read or written doesn't keep the others from being uploaded.</summary>
    private async Task Upload(SaveFileEnum file, string name)
    {
        var way = "Upload";
        try
        {
            if (saveManager.ReadFile(file) is not { } content) return;
            if (TextOf(content) is { Length: <= MaxChunkSize } text)
            {
                await UploadSmallDatFile(name, text);
                return;
            }

            way = "Chunked upload";
            await UploadLargeDatFileChunked(name, content);
        }
        catch (Exception exception)
        {
            logger.LogError("{Way} failed: {Reason}", way, exception.Message);
        }
    }

    private async Task UploadSmallDatFile(string name, string text)
    {
        await documents.Write(new SaveDocument(name, text, text.Length, Now()), Collection, name);
        logger.LogInformation("Small file '{File}' uploaded successfully", name);
    }

    private async Task UploadLargeDatFileChunked(string name, byte[] content)
    {
        var chunks = content.Chunk(MaxChunkSize).ToArray();
        await documents.Write(new ChunkedSaveDocument(name, content.Length, chunks.Length, Now()), Collection, name);
        foreach (var (index, chunk) in chunks.Index())
        {
            await documents.Write(new SaveChunkDocument(index, chunk, chunk.Length), Collection, name, Chunks, $"{index}");
            logger.LogInformation("Uploaded chunk {Number}/{Count} for file '{File}'", index + 1, chunks.Length, name);
        }

        logger.LogInformation("Large file '{File}' uploaded successfully in {Count} chunks", name, chunks.Length);
    }

    private DateTime Now() => clock.GetUtcNow().UtcDateTime;

    // Compressed or encrypted files are no text. They are uploaded in chunks, which keep their bytes.
    private static string? TextOf(byte[] content)
    {
        try
        {
            return Text.GetString(content);
        }
        catch (DecoderFallbackException)
        {
            return null;
        }
    }
}
