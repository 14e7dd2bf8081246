namespace Quenvell.Game;

/// <summary>Documents in named collections outside the game.</summary>
public interface ICloudDocuments
{
    /// <summary>Writes a document and replaces an existing one.</summary>
    /// <param name="document">Its properties become the fields of the document.</param>
    /// <param name="path">The collection and the name of the document. For a collection inside a document, another collection and name follow.</param>
    Task Write<T>(T document, params IReadOnlyList<string> path);

    /// <summary>Removes a document and returns it, or null if there is none. Only one caller can get it.</summary>
    /// <param name="path">As for <see cref="Write"/>.</param>
    Task<T?> Take<T>(params IReadOnlyList<string> path) where T : class;
}
