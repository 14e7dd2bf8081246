namespace Quenvell.UI;

/// <summary>A star or a planet that has become ready, and the way there.</summary>
public sealed class ReadyPlaceRow : SceneComponent
{
    [Content] private readonly Image _sign = null!;
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Button _goButton = null!;

    private WayToPlanet _way = null!;
    private SupernovaRemnants _remnants = null!;
    private ReadySignal? _place;
    private Action? _leave;

    public void Init(WayToPlanet way, SupernovaRemnants remnants) => (_way, _remnants) = (way, remnants);

    /// <param name="place">What is ready.</param>
    /// <param name="leave">Closes the window first.</param>
    public void Show(ReadySignal place, Action leave)
    {
        (_place, _leave) = (place, leave);
        _sign.Sprite = new NamedSprite(place.Star is null ? "planet" : "star");
        _name.Text = $"{place.Name} is ready";
        _note.Text = place.Star is not { } star ? "It has cooled down and works for you"
            : _remnants.LeavesOnlyCore(star) ? "It waits for you, and so does all around it"
            : "You decide what the star becomes";
    }

    protected override void Created() => _goButton.Clicked += () =>
    {
        _leave!();
        if (_place!.Star is { } star) _way.Take(star);
        else _way.Take(_place.Planet!);
    };
}
