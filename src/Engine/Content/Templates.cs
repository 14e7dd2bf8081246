namespace Corvamere.Engine;

/// <summary>Makes living objects from content files.</summary>
public sealed class Templates(TemplateReader reader, ILogger<Templates> logger)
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

    /// <summary>For what features add to a common place: a file with a mistake in it is told and left out, the others are made.</summary>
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
