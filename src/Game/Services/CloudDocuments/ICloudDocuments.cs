namespace Quenvell.Game;

/// <summary>Documents that are kept outside the game, in named collections.</summary>
public interface ICloudDocuments
{
    /// <summary>Writes a document in place of an earlier one.</summary>
    /// <param name="document">Its properties become the document's fields.</param>
    /// <param name="path">The collection and the document's name; then, if it lies in a collection of that document, the same again.</param>
    Task Write<T>(T document, params IReadOnlyList<string> path);

    /// <summary>Removes a document and hands it over, to one caller only; null when there is none.</summary>
    /// <param name="path">As for <see cref="Write"/>.</param>
    Task<T?> Take<T>(params IReadOnlyList<string> path) where T : class;
}
