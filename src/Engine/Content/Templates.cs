namespace Corvamere.Engine;

/// <summary>Makes living objects from content files.</summary>
public sealed class Templates(TemplateReader reader)
{
    /// <summary>A copy below the parent, with its services, created, and enabled if all above it is active.</summary>
    public SceneObject Create(string key, SceneObject parent)
    {
        var made = reader.Build(key);
        parent.Add(made);
        return made;
    }

    public T Create<T>(string key, SceneObject parent) where T : class =>
        Create(key, parent).As<T>() ?? throw new ContentException($"{key} makes no {typeof(T).Name}.");
}
