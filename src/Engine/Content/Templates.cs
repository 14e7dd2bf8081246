namespace Corvamere.Engine;

/// <summary>Creates objects from content files.</summary>
public sealed class Templates(TemplateReader reader, ILogger<Templates> logger)
{
    /// <summary>Adds a copy of the template to the parent. The copy has its services and is created, and enabled if all its parents are active.</summary>
    public SceneObject Create(string key, SceneObject parent)
    {
        var made = reader.Build(key);
        parent.Add(made);
        return made;
    }

    public T Create<T>(string key, SceneObject parent) where T : class =>
        Create(key, parent).As<T>() ?? throw new ContentException($"{key} makes no {typeof(T).Name}.");

    /// <summary>For objects that features add to a shared place. If the file has a mistake, this is logged and the method returns null.</summary>
    public SceneObject? TryCreate(string key, SceneObject parent)
    {
        try
        {
            return Create(key, parent);
        }
        catch (ContentException exception)
        {
            logger.LogError(exception, "{File} is left out.", key);
            return null;
        }
    }
}
