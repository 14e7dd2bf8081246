using System.Xml.Linq;

namespace Corvamere.Engine;

/// <summary>Finds the objects to which the fields of a file's components refer.</summary>
internal sealed class ReferenceResolver(ContentTypes types, string file, ObjectPlan root)
{
    public void Resolve()
    {
        // Included objects have already been resolved within their own file.
        foreach (var plan in root.All())
        {
            foreach (var component in plan.Components.Where(candidate => candidate.References.Count == 0))
            {
                foreach (var reference in types.ShapeOf(component.Type).References) component.References.Add(Find(plan, component, reference));
            }
        }
    }

    private ReferencePlan Find(ObjectPlan owner, ComponentPlan component, ContentReference reference)
    {
        var written = component.Element.Attribute(reference.Attribute)?.Value;
        var ways = reference.IsList && written is not null ? written.Split(' ', StringSplitOptions.RemoveEmptyEntries) : [written ?? reference.ObjectName];
        return new ReferencePlan(reference, [.. ways.Select(way => Target(Walk(owner, component.Element, way, reference), component.Element, reference))]);
    }

    private ObjectPlan Walk(ObjectPlan owner, XElement at, string way, ContentReference reference)
    {
        if (way == ".") return owner;
        var found = way.StartsWith('/') ? root : owner;
        foreach (var name in way.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            found = found.Find(name) ?? throw new ContentException(
                file,
                at,
                $"'{reference.Attribute}' needs an object '{name}' below '{found.Name}'"
                + Suggestion.For(name, found.AllNames()));
        }

        return found;
    }

    private (ObjectPlan, int) Target(ObjectPlan found, XElement at, ContentReference reference)
    {
        if (found.Type.IsAssignableTo(reference.Target)) return (found, -1);
        var component = found.Components.FindIndex(candidate => candidate.Type.IsAssignableTo(reference.Target));
        if (component >= 0) return (found, component);
        throw new ContentException(file, at, $"'{reference.Attribute}' needs a {reference.Target.Name}, but '{found.Name}' is a {found.Type.Name}");
    }
}
