namespace Quenvell.UI;

/// <summary>A row with a star that hasn't ended yet, or whose core waits for the player, and a button that leads there.</summary>
public sealed class StarRow : SceneComponent
{
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Button _goButton = null!;

    private StarMediator _stars = null!;
    private StarTimers _timers = null!;
    private WayToPlanet _way = null!;
    private StarData? _star;
    private Action<Action>? _leave;

    public void Init(StarMediator stars, StarTimers timers, WayToPlanet way) => (_stars, _timers, _way) = (stars, timers, way);

    /// <param name="leave">Closes the window, then runs the action that it gets.</param>
    public void Show(StarData star, Action<Action> leave)
    {
        (_star, _leave) = (star, leave);
        _name.Text = _stars.GetStarName(star.NameIndex);
        Tell(star);
    }

    protected override void Created() => _goButton.Clicked += () => _leave!(() => _way.Take(_star!));

    protected override void Updated()
    {
        if (_star is { } star) Tell(star);
    }

    private void Tell(StarData star) => _note.Text = star.CurrentStarState switch
    {
        StarStateEnum.StarCore => "Its core is ready: decide what becomes of it",
        StarStateEnum.Build or StarStateEnum.Life when _timers.SecondsToEnd(star) is { } seconds => $"Explodes in {TimeUtils.ToLength(seconds)}",
        StarStateEnum.Build => "Is being built",
        StarStateEnum.Life => "Burns",
        _ => "Explodes",
    };
}
