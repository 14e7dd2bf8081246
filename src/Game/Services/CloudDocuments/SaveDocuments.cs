namespace Quenvell.Data;

/// <summary>A save file as one document.</summary>
public sealed record SaveDocument(string FileName, string FileData, int FileSize, DateTime UploadTime, bool IsChunked = false);

/// <summary>What there is to know of a save file whose content lies in chunks.</summary>
public sealed record ChunkedSaveDocument(string FileName, int FileSize, int TotalChunks, DateTime UploadTime, bool IsChunked = true);

/// <summary>A piece of a save file.</summary>
public sealed record SaveChunkDocument(int ChunkIndex, byte[] ChunkData, int ChunkSize);
