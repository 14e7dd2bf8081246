using System.Globalization;

namespace Quenvell.UI;

/// <summary>What the player has achieved on this machine, over whatever is shown. When the story is told, what it has left to do stands below.</summary>
public sealed class AchievementsView : SceneComponent
{
    [Content] private readonly Widget _frame = null!;
    [Content] private readonly SceneObject _list = null!;
    [Content] private readonly Widget _afterwards = null!;
    [Content] private readonly Label _endsText = null!;
    [Content] private readonly ItemList _ends = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Button _closeButton = null!;

    private QuestManager _quests = null!;
    private LooseEnds _looseEnds = null!;
    private PlayerHolds _holds = null!;
    private HudParts _hud = null!;
    private TimeProvider _clock = null!;
    private SignalBus _signalBus = null!;

    public void Init(QuestManager quests, LooseEnds looseEnds, PlayerHolds holds, HudParts hud, TimeProvider clock, SignalBus signalBus) =>
        (_quests, _looseEnds, _holds, _hud, _clock, _signalBus) = (quests, looseEnds, holds, hud, clock, signalBus);

    public void Show(IReadOnlyDictionary<AchievementsTypeEnum, DateTimeOffset> achieved)
    {
        _note.Text = $"{achieved.Count} of {_list.Children.Count}, one for each quest. They stay on this machine, also when you begin anew.";
        for (var i = 0; i < _list.Children.Count; i++)
        {
            var quest = (QuestTypeEnum)(i + 1);
            Show(_list.Children[i].Get<Achievement>()!, quest, achieved.TryGetValue((AchievementsTypeEnum)quest, out var time) ? time : null);
        }

        _afterwards.Active = _quests.IsStoryTold;
        if (_afterwards.Active) ShowEnds();
    }

    protected override void Created()
    {
        _closeButton.Clicked += Object.Destroy;
        _signalBus.Subscribe<CloseAllWindowsSignal>(Object.Destroy, Object.Lifetime);
        _holds.Take(this, PlayerHoldEnum.Input, Object.Lifetime);
        _hud.Drawer = _frame;
    }

    protected override void Destroyed() => _hud.Drawer = null;

    /// <param name="achieved">Null until then.</param>
    private void Show(Achievement medal, QuestTypeEnum quest, DateTimeOffset? achieved)
    {
        var name = _quests.GetQuestSO(quest)?.QuestTitle ?? "";
        if (achieved is { } time)
        {
            var day = TimeZoneInfo.ConvertTime(time, _clock.LocalTimeZone).ToString("d MMM yyyy", CultureInfo.InvariantCulture);
            medal.Show(name, GoalStateEnum.Done, day, 1);
        }
        else if (_quests.GetQuestDataByType(quest) is { Locked: false, Claimed: false } open)
        {
            var (done, all) = (open.MissionDataList.Count(static mission => mission.IsCompleted), open.MissionDataList.Count);
            medal.Show(name, GoalStateEnum.Open, $"{done} of {all} missions", done / (float)all);
        }
        else
        {
            medal.Show(name, GoalStateEnum.Locked, "Still to come", 0);
        }
    }

    private void ShowEnds()
    {
        _frame.Height += _afterwards.Height + _afterwards.Offset.X / 2;
        var ends = _looseEnds.FindAll();
        _endsText.Text = $"Loose ends of this universe: {ends.Count(static end => end.IsDone)} of {ends.Count} tied";
        _ends.Show<Achievement, LooseEnd>(ends, static (badge, end) => badge.Show(
            end.Name, end.IsDone ? GoalStateEnum.Done : GoalStateEnum.Open, $"{end.Done} of {end.All}", end.Done / (float)end.All, end.Sign));
    }
}
