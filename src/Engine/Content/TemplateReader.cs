using System.Xml.Linq;

namespace Corvamere.Engine;

/// <summary>
/// Reads XML files into templates. Elements are objects and components, and attributes are their settings. <c>&lt;Include file="Hud/Pill.xml"
/// name="Quarks"/&gt;</c> inserts the root of another file, and the element's attributes replace those of that root. The attribute <c>Amount.text="12"</c> sets
/// the text of the object Amount in the included file.
/// </summary>
public sealed class TemplateReader
{
    private const string Include = "Include";

    private readonly ContentFiles _files;
    private readonly ContentTypes _types;
    private readonly Styles _styles;
    private readonly TemplateShelf _templates;

    public TemplateReader(ContentFiles files, ContentTypes types, Styles styles)
    {
        (_files, _types, _styles) = (files, types, styles);
        _templates = TemplateShelf.Of(files, types);
        files.Changed += _ => _templates.Clear();
    }

    /// <summary>Returns a copy of the template with all fields set, which isn't part of a scene yet.</summary>
    public SceneObject Build(string key) => TemplateOf(key).Build();

    /// <summary>Reads a file before it is needed. Can be called on any thread.</summary>
    public void Prepare(string key) => TemplateOf(key);

    private Template TemplateOf(string key) => _templates.Get(key, this, static (reader, key) => new Template(reader.Read(key)));

    private ObjectPlan Read(string key, int depth = 0)
    {
        var plan = ReadObject(key, _files.Xml(key), depth);
        new ReferenceResolver(_types, key, plan).Resolve();
        return plan;
    }

    private ObjectPlan ReadObject(string file, XElement element, int depth)
    {
        if (element.Name.LocalName == Include) return ReadInclude(file, element, depth);
        var type = TypeOf(file, element);
        if (!type.IsAssignableTo(typeof(SceneObject))) throw new ContentException(file, element, "an object is needed here, not a component");
        var plan = new ObjectPlan(file, element, type);
        ReadSettings(file, element, type, plan.Settings);
        plan.Name = element.Attribute("name")?.Value ?? "";
        ReadChildren(file, element, plan, depth);
        return plan;
    }

    private ObjectPlan ReadInclude(string file, XElement element, int depth)
    {
        const int deepest = 16;
        var included = element.Attribute("file")?.Value ?? throw new ContentException(file, element, "needs a 'file'");
        if (!_files.Exists(included)) throw new ContentException(file, element, $"there is no file '{included}'");
        if (depth == deepest) throw new ContentException(file, element, $"'{included}' includes itself");
        var plan = Read(included, depth + 1);
        ReadSettings(file, element, plan.Type, plan.Settings, except: "file");
        foreach (var attribute in element.Attributes().Where(IsForPart)) SetPart(file, attribute, plan);
        plan.Name = element.Attribute("name")?.Value ?? plan.Name;
        ReadChildren(file, element, plan, depth);
        return plan;
    }

    private static bool IsForPart(XAttribute attribute) => attribute.Name.LocalName.Contains('.');

    /// <summary>Sets a property of a named object in an included file, or of one of that object's components.</summary>
    private void SetPart(string file, XAttribute attribute, ObjectPlan included)
    {
        var way = attribute.Name.LocalName.Split('.');
        var part = included.Find(way[0]) ?? throw new ContentException(
            file, attribute, $"there is no object '{way[0]}' in the file{Suggestion.For(way[0], included.AllNames())}");
        var owner = part.Components.Find(component => _types.ShapeOf(component.Type).Settings.ContainsKey(way[1]));
        var isOwn = owner is null || _types.ShapeOf(part.Type).Settings.ContainsKey(way[1]);
        ReadSetting(file, attribute, way[1], attribute.Value, isOwn ? part.Type : owner!.Type, isOwn ? part.Settings : owner!.Settings);
    }

    private void ReadChildren(string file, XElement element, ObjectPlan plan, int depth)
    {
        foreach (var child in element.Elements())
        {
            if (child.Name.LocalName != Include && TypeOf(file, child) is var type && type.IsAssignableTo(typeof(SceneComponent)))
            {
                var component = new ComponentPlan(child, type);
                ReadSettings(file, child, type, component.Settings);
                plan.Components.Add(component);
            }
            else
            {
                plan.Children.Add(ReadObject(file, child, depth));
            }
        }
    }

    private void ReadSettings(string file, XElement element, Type type, List<(ContentSetting, object)> into, string? except = null)
    {
        foreach (var (at, name, text) in _styles.AttributesOf(file, element))
        {
            if (name == except || (at is XAttribute attribute && IsForPart(attribute))) continue;
            if (_types.ShapeOf(type).References.Any(reference => reference.Attribute == name)) continue;
            ReadSetting(file, at, name, text, type, into);
        }
    }

    private void ReadSetting(string file, XObject at, string name, string text, Type type, List<(ContentSetting, object)> into)
    {
        var shape = _types.ShapeOf(type);
        if (!shape.Settings.TryGetValue(name, out var setting))
        {
            throw new ContentException(
                file, at, $"has no '{name}'{Suggestion.For(name, shape.Settings.Keys.Concat(shape.References.Select(reference => reference.Attribute)))}");
        }

        try
        {
            into.Add((setting, ValueParser.Parse(text, setting.Type)));
        }
        catch (Exception exception) when (exception is FormatException or ArgumentException or OverflowException or InvalidCastException)
        {
            throw new ContentException(file, at, $"{name}=\"{text}\" is no {setting.Type.Name}");
        }
    }

    private Type TypeOf(string file, XElement element) =>
        _types.Find(element.Name.LocalName)
        ?? throw new ContentException(file, element, $"nothing is called that{Suggestion.For(element.Name.LocalName, _types.Names)}");
}
