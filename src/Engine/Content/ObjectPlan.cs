using System.Xml.Linq;

namespace Corvamere.Engine;

/// <summary>The instructions for one object of a template. They are read and checked once and used for every copy.</summary>
internal sealed class ObjectPlan(string file, XElement element, Type type)
{
    public string File => file;

    public XElement Element => element;

    public Type Type => type;

    public string Name { get; set; } = "";

    public List<(ContentSetting Setting, object Value)> Settings { get; } = [];

    public List<ComponentPlan> Components { get; } = [];

    public List<ObjectPlan> Children { get; } = [];

    /// <summary>Index of the object in the whole template, depth first.</summary>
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

    public IEnumerable<string> AllNames() => All().Select(static plan => plan.Name).Where(static name => name.Length > 0);
}

internal sealed class ComponentPlan(XElement element, Type type)
{
    public XElement Element => element;

    public Type Type => type;

    public List<(ContentSetting Setting, object Value)> Settings { get; } = [];

    public List<ReferencePlan> References { get; } = [];
}

/// <summary>The objects that are assigned to a field, each with the index of the component that is meant, or -1 for the object itself.</summary>
internal sealed record ReferencePlan(ContentReference Reference, (ObjectPlan Object, int Component)[] Targets);
