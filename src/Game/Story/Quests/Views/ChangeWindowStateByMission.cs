namespace Quenvell.UI;

/// <summary>Shows its object once a mission is completed.</summary>
public sealed class ChangeWindowStateByMission : SceneComponent
{
    private QuestMediator _quests = null!;
    private SignalBus _signalBus = null!;

    public MissionIDTypeEnum MissionIDToUnlock { get; set; }

    public void Init(QuestMediator quests, SignalBus signalBus) => (_quests, _signalBus) = (quests, signalBus);

    protected override void Created()
    {
        _signalBus.Subscribe<MissionCompleteSignal>(Show, Object.Lifetime);
        Show();
    }

    private void Show() => Object.Active = _quests.IsCompleted(MissionIDToUnlock);
}
