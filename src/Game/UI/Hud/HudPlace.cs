namespace Quenvell.UI;

/// <summary>Fills its object with the files that features have added for this place.</summary>
public sealed class HudPlace : SceneComponent
{
    private IEnumerable<HudFile> _files = [];
    private Templates _templates = null!;

    public HudPlaceEnum Place { get; set; }

    internal void Init(IEnumerable<HudFile> files, Templates templates) => (_files, _templates) = (files, templates);

    protected override void Created()
    {
        foreach (var file in _files.Where(file => file.Place == Place).OrderBy(static file => file.Order)) _templates.TryCreate(file.Key, Object);
    }
}
