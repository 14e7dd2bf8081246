namespace Quenvell.Data;

public sealed record SaveDocument(string FileName, string FileData, int FileSize, DateTime UploadTime, bool IsChunked = false);

/// <summary>Describes a save file whose content is stored in chunks.</summary>
public sealed record ChunkedSaveDocument(string FileName, int FileSize, int TotalChunks, DateTime UploadTime, bool IsChunked = true);

/// <summary>A part of a save file.</summary>
public sealed record SaveChunkDocument(int ChunkIndex, byte[] ChunkData, int ChunkSize);
