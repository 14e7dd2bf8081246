namespace Quenvell.UI;

/// <summary>Marks text or pictures in the world itself that must stay visible, such as writing on a blackboard. Other signs make way for them.</summary>
public sealed class Sight : WidgetComponent
{
    [Service] private readonly SignRoom _room = null!;

    protected override void Created() => _room.Add(Widget, SignRank.Sight);
}
