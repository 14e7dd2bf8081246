/*
 * Checks what a SaveDataFirestoreSenderSignal uploads for the save files. The first test uses the
 * store that the game binds itself, which leaves JSON files in the settings folder, and has to
 * wait for the disk. The other tests bind RecordedDocuments, which keeps the writes in memory in
 * their order.
 */
using System.Text;
using System.Text.Json;

namespace Quenvell.Tests;

public sealed class SaveUploadTest
{
    [Fact]
    public void Each_save_file_becomes_a_document_that_holds_the_last_moment()
    {
        using var game = new PlayedGame();
        var folder = Path.Combine(game.Host.Folders.Settings, "documents", "save_data");
        // The flag changes right before the signal, so finding it in the document shows that the
        // upload holds the current state and not an older save.
        game.Do(() => game.Get<GameManager>().SetSavableFlagByKey(GameManagerSavableFlagKeysEnum.WasOnSolarLayer, true));
        game.Fire(new SaveDataFirestoreSenderSignal());
        // The time that the disk needs doesn't depend on the ticks.
        Eventually.True(IsUploaded);

        var file = Directory.GetFiles(folder, "*_Default.json")[0];
        var document = JsonDocument.Parse(File.ReadAllBytes(file)).RootElement;
        var text = document.GetProperty("fileData").GetString()!;
        Assert.Contains("\"WasOnSolarLayer\":true", text);
        Assert.Equal(text.Length, document.GetProperty("fileSize").GetInt32());
        Assert.DoesNotContain(game.Host.Identifier, file);

        bool IsUploaded()
        {
            // Each poll also runs a tick, so the game goes on while the disk works. GetFiles
            // throws if the folder is missing, hence the check for it first.
            game.Tick();
            return Directory.Exists(folder) && Directory.GetFiles(folder, "*_Default.json").Length > 0;
        }
    }

    /// <summary>
    /// The number is how many chunk documents are expected. 900,000 bytes still fit into a single
    /// document, 900,001 need 2 chunks and 1,800,000 fill exactly 2. The five binary bytes go into
    /// a chunk despite their small size.
    /// </summary>
    public static TheoryData<byte[], int> Files() => new()
    {
        { Encoding.ASCII.GetBytes(new string(' ', 900_000)), 0 },
        { Encoding.ASCII.GetBytes(new string(' ', 900_001)), 2 },
        { Encoding.ASCII.GetBytes(new string(' ', 1_800_000)), 2 },
        { [0x1f, 0x8b, 8, 0, 255], 1 },
    };

    [Theory]
    [MemberData(nameof(Files), DisableDiscoveryEnumeration = true)]
    public void Large_or_binary_save_files_are_uploaded_in_chunks(byte[] content, int chunks)
    {
        var documents = new RecordedDocuments();
        using var game = new PlayedGame(new TestBindings(bind => bind.Given<ICloudDocuments>(documents)));
        File.WriteAllBytes(Path.Combine(game.Host.Folders.Saves, "Mailbox.dat"), content);
        game.Fire(new SaveDataFirestoreSenderSignal());

        var written = documents.Written.Where(document => document.Path.Contains("_Mailbox", StringComparison.Ordinal)).ToList();
        // One document stands for the file itself and the chunks follow it, so 0 chunks mean a
        // single write.
        Assert.Equal(1 + chunks, written.Count);
        if (chunks == 0) return;
        // A first document of another type yields (0, 0), which never matches, so this checks the
        // type too.
        Assert.Equal((content.Length, chunks), written[0].Document is ChunkedSaveDocument header ? (header.FileSize, header.TotalChunks) : default);
        // Chunks are numbered from 0: the last of 2 ends with chunks/1.
        Assert.EndsWith($"_Mailbox/chunks/{chunks - 1}", written[^1].Path);
        Assert.Equal(content, written.Skip(1).SelectMany(document => ((SaveChunkDocument)document.Document).ChunkData).ToArray());
    }

    [Fact]
    public void A_file_that_cant_be_read_doesnt_keep_back_the_others()
    {
        var documents = new RecordedDocuments();
        using var game = new PlayedGame(new TestBindings(bind => bind.Given<ICloudDocuments>(documents)));
        // SetLength gives the file a size one byte over the limit without writing any content.
        using (var endless = File.Create(Path.Combine(game.Host.Folders.Saves, "Mailbox.dat"))) endless.SetLength(PlainFile.MostBytes + 1L);
        game.Fire(new SaveDataFirestoreSenderSignal());
        // Disposing the game expects a log without errors, so the one error expected here is taken
        // out first.
        Assert.Single(game.Log.TakeErrors());
        Assert.Contains(documents.Written, static document => document.Path.EndsWith("_Player", StringComparison.Ordinal));
    }

    private sealed class RecordedDocuments : ICloudDocuments
    {
        public List<(string Path, object Document)> Written { get; } = [];

        public Task Write<T>(T document, params IReadOnlyList<string> path)
        {
            Written.Add((string.Join('/', path), document!));
            // The task is already complete, so awaiting it doesn't yield and the tests can read
            // Written right after the signal.
            return Task.CompletedTask;
        }

        public Task<T?> Take<T>(params IReadOnlyList<string> path) where T : class => throw new NotSupportedException();
    }
}
