namespace Quenvell.UI;

/// <summary>Marks its button while the reward of a mission can be claimed.</summary>
public sealed class TaskButtonWarning : SceneComponent
{
    [Content] private readonly SceneObject _warningImage = null!;

    [Service] private readonly QuestManager _quests = null!;

    private int? _shownChanges;

    protected override void Updated()
    {
        if (_shownChanges == _quests.Changes) return;
        _shownChanges = _quests.Changes;
        _warningImage.Active = _quests.IsMissionNotClaimed();
    }
}
