namespace Quenvell.UI;

/// <summary>
/// Gives the head of a window a colour for its subject, so that the player can tell windows apart at a glance: gold for goals and gifts, blue for space and
/// storage, green for life and income, pink for texts, violet for machines.
/// </summary>
public sealed class HeadTone : SceneComponent
{
    [Content] private readonly Panel _headBand = null!;

    [Service] private readonly Styles _styles = null!;

    public string Tone { get; set; } = "violet";

    protected override void Created()
    {
        _styles.Apply(_headBand, $"window.head.{Tone}");
        _styles.Apply(Object, $"window.picture.{Tone}");
    }
}
