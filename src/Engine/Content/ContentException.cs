using System.Text.Json;
using System.Xml;
using System.Xml.Linq;

namespace Corvamere.Engine;

/// <summary>A mistake in a content file. The message says where.</summary>
public sealed class ContentException : Exception
{
    public ContentException() { }

    public ContentException(string message) : base(message) { }

    public ContentException(string message, Exception inner) : base(message, inner) { }

    /// <summary>For a file that isn't JSON, or not the expected JSON.</summary>
    public ContentException(string file, JsonException mistake)
        : base($"{file}({mistake.LineNumber + 1},{mistake.BytePositionInLine + 1}): {mistake.Path}: {mistake.Message}", mistake) { }

    public ContentException(string file, XmlException mistake) : base($"{file}({mistake.LineNumber},{mistake.LinePosition}): {mistake.Message}", mistake) { }

    public ContentException(string file, XObject at, string message) : base($"{Place(file, at)}: <{NameOf(at)}>: {message}") { }

    private static string Place(string file, IXmlLineInfo at) => $"{file}({at.LineNumber},{at.LinePosition})";

    private static string NameOf(XObject at) => ((at as XElement) ?? at.Parent!).Name.LocalName;
}
