namespace Quenvell.UI;

/// <summary>Button that opens the achievements. It appears with the first claimed quest.</summary>
public sealed class AchievementsButton : WidgetComponent<Button>
{
    [Service] private readonly QuestMediator _quests = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        Object.Active = _quests.GetQuests().Exists(static quest => quest.Claimed);
        _signalBus.Subscribe<QuestClaimedSignal>(() => Object.Active = true, Object.Lifetime);
        Widget.Clicked += () =>
        {
            _signalBus.Fire<CloseAllWindowsSignal>();
            _signalBus.Fire<ShowAchievementsSignal>();
        };
    }
}
