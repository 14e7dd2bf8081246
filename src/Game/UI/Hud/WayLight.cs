namespace Quenvell.UI;

/// <summary>Lets a button for travelling shine while the signpost leads through it, and stay quiet otherwise.</summary>
public sealed class WayLight : SceneComponent
{
    private GuidedWay _way = null!;
    private Styles _styles = null!;
    private bool _isLit;

    /// <summary>The quiet style of the button; that with ".way" at its end shines.</summary>
    public string Look { get; set; } = "";

    /// <summary>Where the button goes lies on the way to that.</summary>
    public Predicate<WayGoal> LeadsTo { get; set; } = static _ => false;

    public bool IsLit => _way.Goal is { } goal && LeadsTo(goal);

    public void Init(GuidedWay way, Styles styles) => (_way, _styles) = (way, styles);

    protected override void Updated()
    {
        if (_isLit == IsLit) return;
        _isLit = !_isLit;
        _styles.Apply(Object, _isLit ? $"{Look}.way" : Look);
    }
}
