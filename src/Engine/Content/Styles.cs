using System.Xml.Linq;

namespace Corvamere.Engine;

/// <summary>
/// Named sets of attributes from one theme file: <c>style="window.title"</c> stands for all of the style's, and an element's own come on top.
/// A style may build on another: <c>&lt;Style name="window.title" like="title" size="40"/&gt;</c>.
/// </summary>
public sealed class Styles
{
    public const string Key = "Interface/Styles.xml";

    private readonly ContentFiles _files;
    private Dictionary<string, XElement>? _styles;

    public Styles(ContentFiles files)
    {
        _files = files;
        files.Changed += key => _styles = key == Key ? null : _styles;
    }

    internal IEnumerable<(XObject At, string Name, string Text)> AttributesOf(string file, XElement element)
    {
        if (element.Attribute("style") is { } style)
        {
            foreach (var attribute in Named(file, element, style.Value)) yield return (element, attribute.Name.LocalName, attribute.Value);
        }

        foreach (var attribute in element.Attributes())
        {
            if (attribute.Name != "style") yield return (attribute, attribute.Name.LocalName, attribute.Value);
        }
    }

    private IEnumerable<XAttribute> Named(string file, XElement at, string name)
    {
        _styles ??= Load();
        if (!_styles.TryGetValue(name, out var style))
            throw new ContentException(file, at, $"there is no style '{name}'{Suggestion.For(name, _styles.Keys)}");
        var inherited = style.Attribute("like") is { } like ? Named(Key, style, like.Value) : [];
        return inherited.Concat(style.Attributes().Where(a => a.Name != "name" && a.Name != "like"));
    }

    private Dictionary<string, XElement> Load() =>
        !_files.Exists(Key)
            ? []
            : XDocument.Parse(_files.Text(Key), LoadOptions.SetLineInfo).Root!.Elements().ToDictionary(e => e.Attribute("name")!.Value);
}
