using System.Xml;
using System.Xml.Linq;

namespace Corvamere.Engine;

/// <summary>Something in a content file is wrong; the message says where.</summary>
public sealed class ContentException : Exception
{
    public ContentException() { }

    public ContentException(string message) : base(message) { }

    public ContentException(string message, Exception inner) : base(message, inner) { }

    public ContentException(string file, XObject at, string message) : base($"{Place(file, at)}: <{NameOf(at)}>: {message}") { }

    private static string Place(string file, IXmlLineInfo at) => $"{file}({at.LineNumber},{at.LinePosition})";

    private static string NameOf(XObject at) => ((at as XElement) ?? at.Parent!).Name.LocalName;
}
