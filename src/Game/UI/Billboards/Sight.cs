namespace Quenvell.UI;

/// <summary>Marks text or pictures in the world itself that must stay visible, such as writing on a blackboard. Other signs make way for them.</summary>
public sealed class Sight : WidgetComponent
{
    private SignRoom _room = null!;

    public void Init(SignRoom room) => _room = room;

    protected override void Created() => _room.Add(Widget, SignRank.Sight);
}
