namespace Quenvell.Game;

/// <summary>Creates the objects that features add to the world.</summary>
public sealed class FeatureObjects : SceneComponent
{
    [Service] private readonly IEnumerable<WorldFile> _files = [];
    [Service] private readonly Templates _templates = null!;

    protected override void Created()
    {
        foreach (var file in _files) _templates.TryCreate(file.Key, Object);
    }
}
