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
        Find<T>(Create(key, parent), key);

    /// <summary>What code works with in a copy: the object itself or a component of it.</summary>
    internal static T Find<T>(SceneObject made, string key) where T : class =>
        made as T ?? made.Get<T>() ?? throw new ContentException($"{key} makes no {typeof(T).Name}.");
}
