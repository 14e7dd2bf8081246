namespace Quenvell.UI;

/// <summary>Lets lessons point at something that comes and goes, such as a row of a list. If there are several, the first one that can be pressed counts.</summary>
public sealed class CustomTutorialHighlight : SceneComponent
{
    [Service] private readonly HighlightModel _model = null!;

    public UITypeEnum UIType { get; set; }

    protected override void Enabled() => _model.Markers.Add(this);

    protected override void Disabled() => _model.Markers.Remove(this);
}
