namespace Quenvell.UI;

/// <summary>Marks what is shown in the world itself and must be seen, such as writing on a blackboard: nothing else that is written lies on it.</summary>
public sealed class Sight : SceneComponent
{
    private SignRoom _room = null!;

    public void Init(SignRoom room) => _room = room;

    protected override void Created() => _room.Add((Widget)Object, SignRank.Sight);
}
