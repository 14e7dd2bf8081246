using System.Globalization;

namespace Quenvell.UI;

/// <summary>The window with the open quests and their missions. Rewards can be claimed here, or doubled with a video.</summary>
public sealed class QuestWindowController : SceneComponent
{
    /// <summary>In characters. A longer text doesn't fit into two lines.</summary>
    private const int LongestDescription = 105;

    [Content] private readonly StoryProgress _mainGoal = null!;
    [Content] private readonly ScrollView _quests = null!;
    [Content] private readonly ItemList _rows = null!;
    [Content] private readonly WaitingWork _waiting = null!;
    [Content] private readonly ComingUp _comingUp = null!;

    /// <summary>Missions that were claimed before the window opened. They are listed last, while those that are claimed now keep their place.</summary>
    private readonly HashSet<MissionData> _doneBefore = [];

    /// <summary>What the listed missions wait for. Only the first of those that wait for the same thing says so.</summary>
    private readonly HashSet<string> _awaited = [];

    private QuestManager _questManager = null!;
    private QuestRewards _questRewards = null!;
    private MissionGuide _guide = null!;
    private MissionChoice _choice = null!;
    private LooseEndRows _looseEndRows = null!;
    private GuestTerms _guests = null!;
    private ErrandPlaces _places = null!;
    private ErrandTexts _texts = null!;
    private SitePrices _prices = null!;
    private WorkAtHand _workAtHand = null!;
    private Promises _promises = null!;
    private SignalBus _signalBus = null!;
    private int? _shownChanges;
    private bool _revealsNext;

    public void Init(
        QuestManager questManager, QuestRewards questRewards, MissionGuide guide, MissionChoice choice, LooseEndRows looseEndRows, GuestTerms guests,
        ErrandPlaces places, ErrandTexts texts, SitePrices prices, WorkAtHand workAtHand, Promises promises, SignalBus signalBus)
    {
        (_questManager, _questRewards, _guide, _choice, _looseEndRows, _guests) = (questManager, questRewards, guide, choice, looseEndRows, guests);
        (_places, _texts, _prices, _workAtHand, _promises, _signalBus) = (places, texts, prices, workAtHand, promises, signalBus);
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<TutorialExpandQuestContainerSignal>(signal => Unfold(signal.QuestType), WhileEnabled);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(() => _shownChanges = null, WhileEnabled); // Some missions count what the player owns.
        _looseEndRows.Sort();
        _doneBefore.Clear();
        _doneBefore.UnionWith(_questManager.GetQuestDataList().SelectMany(static quest => quest.MissionDataList).Where(static mission => mission.IsClaimed));
        ScrollToNext();
    }

    protected override void Updated()
    {
        if (_shownChanges != _questManager.Changes) Refresh();
    }

    /// <summary>Scrolls only now, when the window has its final size.</summary>
    protected override void LateUpdated()
    {
        if (!_revealsNext) return;
        _revealsNext = false;
        if ((FindRow(GoalStateEnum.Ready) ?? FindRow(GoalStateEnum.Open)) is { } next) _quests.Reveal(next);
    }

    /// <summary>Whether this is news from space. Other news has its own buttons in the HUD.</summary>
    private static bool IsFind(Promise promise) => promise is { IsInSpace: true, Kind: not PromiseKindEnum.Ending };

    private Widget? FindRow(GoalStateEnum state) =>
        _rows.Object.GetAllInChildren<Goal>().FirstOrDefault(goal => goal.State == state && goal.Object.ActiveInTree)?.Object as Widget;

    private void Refresh()
    {
        _shownChanges = _questManager.Changes;
        _awaited.Clear();
        _mainGoal.Refresh();
        if (_questManager.IsStoryTold) _rows.Show<Section, LooseEndRows>([_looseEndRows], (section, ends) => ends.Show(section, Refresh));
        else _rows.Show<Section, QuestData>(_questManager.GetQuestDataList().FindAll(static quest => quest.IsOpen), Show);
        _comingUp.Refresh();
        if (IsLastRewardWaiting()) _waiting.Object.Active = false;
        else _waiting.Show(LeaveFor, _promises.FindKept([]).Where(IsFind));
    }

    private void LeaveFor(Action journey)
    {
        _signalBus.Fire<CloseAllWindowsSignal>();
        journey();
    }

    /// <summary>Whether only the reward of the last quest is left. It ends the story, so the window shows nothing beside it.</summary>
    private bool IsLastRewardWaiting() => _questManager.GetQuestDataList() is [.., { Locked: false, Completed: true, Claimed: false }];

    private void Show(Section section, QuestData quest)
    {
        var all = _questManager.GetQuestDataList();
        section.Show(
            _questManager.GetQuestSO(quest.QuestTypeEnum)!.QuestTitle,
            $"Chapter {all.IndexOf(quest) + 1}/{all.Count}  ·  "
            + $"Missions {quest.MissionDataList.Count(static mission => mission.IsClaimed)}/{quest.MissionDataList.Count}");
        List<MissionData?> rows = IsLastRewardWaiting() ? [] : [.. quest.MissionDataList.OrderBy(_doneBefore.Contains)];
        if (quest.Completed) rows.Add(null); // Null stands for the quest's own reward.
        section.Rows.Show<TaskRow, MissionData?>(rows, (row, mission) =>
        {
            if (mission is null) ShowReward(row, quest);
            else ShowMission(row, quest, mission);
        });
    }

    private void ShowMission(TaskRow row, QuestData quest, MissionData data)
    {
        var mission = _questManager.GetMissionFromSO(data.MissionIDTypeEnum)!;
        var counted = string.Create(CultureInfo.InvariantCulture, $"{data.CurrentTargetMissionValue} / {mission.TargetMissionValue}");
        var (stage, hasReward) = (_questManager.FindStage(data), _questManager.HasReward(data));
        var isReached = hasReward || data.IsClaimed;
        var progress = isReached ? new MissionProgress(1, 1) : _texts.CountProgress(data, mission);
        var description = isReached ? stage?.Brings ?? mission.MissionDescription : Describe(data, mission, progress);
        row.Show(
            hasReward && stage is not null ? stage.Title : mission.MissionTitle, description.Replace("*", counted, StringComparison.Ordinal),
            MissionSigns.For(mission.MissionTypeEnum), progress.Reach, progress.Target, hasReward ? 0 : _questManager.FindNextPrize(data));
        if (!isReached && mission.MissionTypeEnum == MissionTypeEnum.CreateCivilization) _guests.ShowNext(row);
        var reward = _questManager.RewardOf(data);
        row.ShowRewards(CollectionUtils.ToAmounts(reward.Resources), reward.Experience);
        row.SetState(Goal.StateOf(data.IsClaimed, isReady: hasReward), _questRewards.CanBeDoubled);
        row.Chosen = isReached || !_guide.CanLeadTo(mission) ? null : () =>
        {
            _questManager.Follow(data);
            _workAtHand.SetOut(mission.Errand);
        };
        row.Supplies = _places.FindLack(mission.Errand);
        row.IsFollowed = !_choice.IsDue && _guide.FindNext() == data;
        row.Requester = AdRequesterEnum.MissionReward;
        row.Claimed = () => Claim(1);
        row.Doubled = () => Claim(2);

        void Claim(int times)
        {
            _questRewards.Take(quest, data, times);
            ScrollToNext();
            if (times == 1 && mission.LeadsOut) _signalBus.Fire<CloseAllWindowsSignal>();
        }
    }

    /// <summary>Says what the player can do at once, waits for or has to get first. Otherwise returns the mission's description.</summary>
    private string Describe(MissionData data, MissionSO mission, MissionProgress progress)
    {
        if (progress.HasAll && _guide.WaitsInEpochs(data))
            return $"You have all that it takes. {Epochs.PromiseOf((GameProgressLayerTypeEnum)mission.TargetMissionValue - 1)}.";
        if (_guide.FindOpening(mission) is { } opening) return $"Its site opens with the reward for \"{opening.MissionTitle}\".";
        if (_places.Find(mission)?.Site is { } site && _prices.TellPayment(site) is { Length: > 0 } payment)
            return $"Rest at the site, and it takes {payment}.";
        if (_workAtHand.Find(mission.Errand) is var (note, _)) return $"{note}.";
        if (!_guide.CanLeadTo(mission) && _texts.TellWait(mission.Errand) is { Length: > 0 } wait && _awaited.Add(wait))
            return _guide.FindPaying(mission.Errand) is { } paying ? $"{wait}. \"{paying.MissionTitle}\" pays some." : $"{wait}.";
        if (_texts.TellLack(mission.Errand) is { Length: > 0 } lack) return $"{lack}.";
        if (_places.Find(mission) is not { TakesAnyLoad: true, Price: { } price }) return mission.MissionDescription;
        var priced = $"{mission.MissionDescription} Costs {ResourceTexts.Tell(price)}.";
        return priced.Length <= LongestDescription ? priced : mission.MissionDescription;
    }

    private void ShowReward(TaskRow row, QuestData quest)
    {
        if (IsLastRewardWaiting()) row.Show("The last reward", "Every quest is done. Take it, then look at what you have made.", "trophy", 1, 1);
        else row.Show("Chapter complete", "All missions are done. This one is for the whole chapter.", "trophy", 1, 1);
        row.ShowRewards(_questManager.GetRewardFromFirebase(quest.QuestTypeEnum), 0);
        row.SetState(GoalStateEnum.Ready, _questRewards.CanBeDoubled);
        row.Chosen = null;
        row.Requester = AdRequesterEnum.QuestReward;
        row.Claimed = () => Claim(1);
        row.Doubled = () => Claim(2);

        void Claim(int times)
        {
            if (quest.Claimed) return;
            _questRewards.Take(quest, mission: null, times);
            _signalBus.Fire<CloseAllWindowsSignal>(); // The quest is celebrated in the world.
        }
    }

    /// <summary>Scrolls to a reward that can be claimed and unfolds its quest, or else scrolls to the next open mission.</summary>
    private void ScrollToNext()
    {
        Refresh();
        if (_questManager.GetQuestDataList().Find(_questManager.HasReward) is { } rewarded) Unfold(rewarded.QuestTypeEnum);
        _revealsNext = true;
    }

    private void Unfold(QuestTypeEnum questType)
    {
        var quest = _questManager.GetQuestDataList().FindAll(static quest => quest.IsOpen).FindIndex(quest => quest.QuestTypeEnum == questType);
        if (quest >= 0) _rows.Rows.ElementAt(quest).Get<Fold>()!.IsOpen = true;
    }
}
