namespace Quenvell.UI;

/// <summary>Fills its object with the files that features have added for this place. Those with an order below 0 come before what is there already.</summary>
public sealed class HudPlace : SceneComponent
{
    [Service] private readonly IEnumerable<HudFile> _files = [];
    [Service] private readonly Templates _templates = null!;

    public HudPlaceEnum Place { get; set; }

    protected override void Created()
    {
        var first = 0;
        foreach (var file in _files.Where(file => file.Place == Place).OrderBy(static file => file.Order))
        {
            if (_templates.TryCreate(file.Key, Object) is { } part && file.Order < 0) Object.Add(part, first++);
        }
    }
}
