namespace Quenvell.UI;

/// <summary>A row with a star that hasn't ended yet, or whose core waits for the player, and a button that leads there.</summary>
public sealed class StarRow : SceneComponent
{
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Button _goButton = null!;

    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly StarTimers _timers = null!;
    [Service] private readonly WayToPlanet _way = null!;

    private StarData? _star;
    private int _others;
    private Action<Action>? _leave;

    /// <param name="leave">Closes the window, then runs the action that it gets.</param>
    /// <param name="others">Number of other stars in the same state that have no row of their own.</param>
    public void Show(StarData star, Action<Action> leave, int others = 0)
    {
        (_star, _leave, _others) = (star, leave, others);
        var name = _stars.GetStarName(star.NameIndex);
        _name.Text = others == 0 ? name : $"{name} and {others} more";
        Tell(star);
    }

    protected override void Created() => _goButton.Clicked += () => _leave!(() => _way.Take(_star!));

    protected override void Updated()
    {
        if (_star is { } star) Tell(star);
    }

    private void Tell(StarData star) => _note.Text = star.CurrentStarState switch
    {
        StarStateEnum.StarCore when CollectionUtils.Sum(star.PersistentParticlesToCollect) > 0 =>
            _others == 0 ? "Gather the atoms around it, then choose what it becomes" : "Gather the atoms around them, then choose what they become",
        StarStateEnum.StarCore when _others == 0 => "Its core is ready: decide what becomes of it",
        StarStateEnum.StarCore => "Their cores are ready: decide what becomes of them",
        StarStateEnum.Build or StarStateEnum.Life when _timers.SecondsToEnd(star) is { } seconds => $"Explodes in {TimeUtils.ToLength(seconds)}",
        StarStateEnum.Build => "Is being built",
        StarStateEnum.Life => "Burns",
        _ => "Explodes",
    };
}
