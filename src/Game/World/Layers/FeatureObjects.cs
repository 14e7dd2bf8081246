namespace Quenvell.Game;

/// <summary>Creates the objects that features add to the world.</summary>
public sealed class FeatureObjects : SceneComponent
{
    private IEnumerable<WorldFile> _files = [];
    private Templates _templates = null!;

    internal void Init(IEnumerable<WorldFile> files, Templates templates) => (_files, _templates) = (files, templates);

    protected override void Created()
    {
        foreach (var file in _files) _templates.TryCreate(file.Key, Object);
    }
}
