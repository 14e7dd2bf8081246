namespace Quenvell.UI;

/// <summary>Lights up a button for travelling while the signpost leads through it.</summary>
public sealed class WayLight : SceneComponent
{
    [Service] private readonly GuidedWay _way = null!;
    [Service] private readonly Styles _styles = null!;

    private bool _isLit;

    /// <summary>The normal style of the button. The style with ".way" at its end is the bright one.</summary>
    public string Look { get; set; } = "";

    /// <summary>Returns whether the button's destination is on the way to a goal.</summary>
    public Predicate<WayGoal> LeadsTo { get; set; } = static _ => false;

    public bool IsLit => _way.Goal is { } goal && LeadsTo(goal);

    protected override void Updated()
    {
        if (_isLit == IsLit) return;
        _isLit = !_isLit;
        _styles.Apply(Object, _isLit ? $"{Look}.way" : Look);
    }
}
