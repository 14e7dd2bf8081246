namespace Quenvell.UI;

/// <summary>Marks its button while the reward of a finished mission waits to be claimed.</summary>
public sealed class TaskButtonWarning : SceneComponent
{
    [Content] private readonly SceneObject _warningImage = null!;

    private QuestMediator _quests = null!;
    private SignalBus _signalBus = null!;

    public void Init(QuestMediator quests, SignalBus signalBus) => (_quests, _signalBus) = (quests, signalBus);

    protected override void Enabled()
    {
        _signalBus.Subscribe<MissionCompleteSignal>(Show, WhileEnabled);
        _signalBus.Subscribe<MissionClaimSignal>(Show, WhileEnabled);
        Show();
    }

    private void Show() => _warningImage.Active = _quests.IsMissionNotClaimed();
}
