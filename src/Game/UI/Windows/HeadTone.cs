namespace Quenvell.UI;

/// <summary>
/// Gives the head of a window the colours of its subject, so that one knows windows apart at a glance: gold is for goals and gifts, blue for space and
/// stores, green for life and income, pink for words, violet for machines.
/// </summary>
public sealed class HeadTone : SceneComponent
{
    [Content] private readonly Panel _headBand = null!;

    private Styles _styles = null!;

    public string Tone { get; set; } = "violet";

    public void Init(Styles styles) => _styles = styles;

    protected override void Created()
    {
        _styles.Apply(_headBand, $"window.head.{Tone}");
        _styles.Apply(Object, $"window.picture.{Tone}");
    }
}
