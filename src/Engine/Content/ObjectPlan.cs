using System.Xml.Linq;

namespace Corvamere.Engine;

/// <summary>How to make one object of a template: read and checked once, followed for every copy.</summary>
internal sealed class ObjectPlan(string file, XElement element, Type type)
{
    public string File => file;

    public XElement Element => element;

    public Type Type => type;

    public string Name { get; set; } = "";

    public List<(ContentSetting Setting, object Value)> Settings { get; } = [];

    public List<ComponentPlan> Components { get; } = [];

    public List<ObjectPlan> Children { get; } = [];

    /// <summary>Its place in the whole template, counted depth first.</summary>
    public int Index { get; set; }

    public ObjectPlan? Find(string name)
    {
        foreach (var child in Children)
        {
            if (child.Name == name) return child;
            if (child.Find(name) is { } found) return found;
        }

        return null;
    }

    public IEnumerable<ObjectPlan> All() => Children.SelectMany(static child => child.All()).Prepend(this);
}

internal sealed class ComponentPlan(XElement element, Type type)
{
    public XElement Element => element;

    public Type Type => type;

    public List<(ContentSetting Setting, object Value)> Settings { get; } = [];

    public List<ReferencePlan> References { get; } = [];
}

/// <summary>The objects that fill a field, each with the number of the component that is meant, or -1 for the object itself.</summary>
internal sealed record ReferencePlan(ContentReference Reference, (ObjectPlan Object, int Component)[] Targets);
