/*
 * Sets its object's visibility on creation, for missions completed earlier, and again at each
 * MissionCompleteSignal.
 */
namespace Quenvell.UI;

/// <summary>Shows its object once a mission is completed.</summary>
public sealed class ChangeWindowStateByMission : SceneComponent
{
    [Service] private readonly QuestMediator _quests = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    public MissionIDTypeEnum MissionIDToUnlock { get; set; }

    protected override void Created()
    {
        _signalBus.Subscribe<MissionCompleteSignal>(Show, Object.Lifetime);
        Show();
    }

    /// <summary>
    /// Asks for its own mission, since the signal may be about another.
    /// </summary>
    private void Show() => Object.Active = _quests.IsCompleted(MissionIDToUnlock);
}
