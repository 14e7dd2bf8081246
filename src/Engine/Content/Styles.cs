using System.Xml.Linq;

namespace Corvamere.Engine;

/// <summary>
/// Named sets of attributes from all files called Styles.xml. <c>style="window.title"</c> stands for all attributes of that style, and the element's own
/// attributes take precedence. A style can inherit from another one: <c>&lt;Style name="window.title" like="title" size="40"/&gt;</c>.
/// </summary>
public sealed class Styles
{
    private const string File = "Styles.xml";

    private readonly ContentFiles _files;
    private readonly ContentTypes _types;
    private readonly Dictionary<(Type, string), (ContentSetting Setting, object Value)[]> _applied = [];
    private Dictionary<string, (string File, XElement Element)>? _styles;

    public Styles(ContentFiles files, ContentTypes types)
    {
        (_files, _types) = (files, types);
        files.Changed += key =>
        {
            if (!IsTheme(key)) return;
            _styles = null;
            _applied.Clear();
        };
    }

    /// <summary>Applies a style to an object while the game runs, for example to a price that the player can now pay.</summary>
    public void Apply(object target, string style)
    {
        var key = (target.GetType(), style);
        if (!_applied.TryGetValue(key, out var settings)) _applied[key] = settings = Read(target.GetType(), style);
        foreach (var (setting, value) in settings) setting.Set(target, value);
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

    private (ContentSetting, object)[] Read(Type type, string style)
    {
        var element = new XElement(type.Name, new XAttribute("style", style));
        var known = _types.ShapeOf(type).Settings;
        return [.. AttributesOf(File, element).Select(set => known.TryGetValue(set.Name, out var setting)
            ? (setting, ValueParser.Parse(set.Text, setting.Type))
            : throw new ContentException(File, element, $"'{style}' sets '{set.Name}', which it does not have{Suggestion.For(set.Name, known.Keys)}"))];
    }

    private IEnumerable<XAttribute> Named(string file, XElement at, string name, int depth = 0)
    {
        const int deepest = 16;
        var styles = _styles ??= Load(); // A copy of the reference, since another thread may clear the field when the files have changed.
        if (!styles.TryGetValue(name, out var style))
            throw new ContentException(file, at, $"there is no style '{name}'{Suggestion.For(name, styles.Keys)}");
        if (depth == deepest) throw new ContentException(style.File, style.Element, $"'{name}' is like itself");
        var inherited = style.Element.Attribute("like") is { } like ? Named(style.File, style.Element, like.Value, depth + 1) : [];
        return inherited.Concat(style.Element.Attributes().Where(attribute => attribute.Name != "name" && attribute.Name != "like"));
    }

    private static bool IsTheme(string key) => key.EndsWith("/" + File, StringComparison.Ordinal);

    private Dictionary<string, (string File, XElement Element)> Load()
    {
        var styles = new Dictionary<string, (string File, XElement Element)>();
        foreach (var (key, style) in _files.Keys.Where(IsTheme).SelectMany(key => _files.Xml(key).Elements().Select(style => (key, style))))
        {
            if (style.Attribute("name") is not { } name) throw new ContentException(key, style, "needs a 'name'");
            if (!styles.TryAdd(name.Value, (key, style))) throw new ContentException(key, style, $"'{name.Value}' is there already");
        }

        return styles;
    }
}
