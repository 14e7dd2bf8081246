namespace Quenvell.UI;

/// <summary>Lets lessons point at something that comes and goes, such as a row of a list. Of several the first that is shown is meant.</summary>
public sealed class CustomTutorialHighlight : SceneComponent
{
    private HighlightModel _model = null!;

    public UITypeEnum UIType { get; set; }

    public void Init(HighlightModel model) => _model = model;

    protected override void Enabled() => _model.Markers.Add(this);

    protected override void Disabled() => _model.Markers.Remove(this);
}
