namespace Quenvell.UI;

/// <summary>Shows the open quests with their missions in the quest window. The player claims rewards there, and is led to the other missions.</summary>
public sealed class MissionRows(
    QuestManager quests, QuestRewards rewards, MissionGuide guide, MissionChoice choice, MissionDescriptions descriptions, ErrandTexts texts,
    ErrandPlaces places, GuestTerms guests, WorkAtHand atHand, SignalBus signalBus)
{
    private const int Done = 3;

    /// <summary>
    /// Where the missions were listed when the window opened: rewards first, then the mission that the player is led to, the other open ones and those that are
    /// done. Missions that are claimed now keep their place.
    /// </summary>
    private readonly Dictionary<MissionData, int> _turns = [];

    /// <summary>Whether only the reward of the last quest is left. It ends the story, so the window shows nothing beside it.</summary>
    public bool IsLastRewardWaiting => quests.GetQuestDataList() is [.., { Locked: false, Completed: true, Claimed: false }];

    /// <summary>Only called when the window opens, so that no row moves beneath the pointer while the player claims several rewards.</summary>
    public void Sort()
    {
        var next = guide.FindNext();
        foreach (var mission in quests.GetQuestDataList().SelectMany(static quest => quest.MissionDataList))
            _turns[mission] = mission.IsClaimed ? Done : mission.HasReward ? 0 : mission == next ? 1 : 2;
    }

    /// <param name="list">Gets a section for each quest.</param>
    /// <param name="claimed">Called after the player has claimed a mission.</param>
    public void Show(ItemList list, Action claimed)
    {
        descriptions.BeginList();
        list.Show<Section, QuestData>(quests.GetQuestDataList().FindAll(static quest => quest.IsOpen), (section, quest) => Show(section, quest, claimed));
    }

    private void Show(Section section, QuestData quest, Action claimed)
    {
        section.Show(
            quests.GetQuestSO(quest.QuestTypeEnum)!.QuestTitle,
            $"{quest.MissionDataList.Count(static mission => mission.IsClaimed)}/{quest.MissionDataList.Count}");
        List<MissionData?> rows = IsLastRewardWaiting ? [] : [.. quest.MissionDataList.OrderBy(_turns.GetValueOrDefault)];
        if (quest.Completed) rows.Add(null); // Null stands for the quest's own reward.
        section.Rows.Show<TaskRow, MissionData?>(rows, (row, mission) =>
        {
            if (mission is null) ShowReward(row, quest);
            else ShowMission(row, quest, mission, claimed);
        });
    }

    private void ShowMission(TaskRow row, QuestData quest, MissionData data, Action claimed)
    {
        if (data.HasReward || data.IsClaimed) ShowReached(row, data);
        else ShowOpen(row, data);
        var reward = quests.RewardOf(data);
        row.ShowRewards(CollectionUtils.ToAmounts(reward.Resources), reward.Experience);
        row.IsBrief = _turns.GetValueOrDefault(data) == Done;
        row.SetState(Goal.StateOf(data.IsClaimed, isReady: data.HasReward), rewards.CanBeDoubled);
        row.Supplies = places.FindLack(data.Settings.Errand);
        row.IsFollowed = !choice.IsDue && guide.FindNext() == data;
        row.IsOffered = choice.IsDue;
        row.Requester = AdRequesterEnum.MissionReward;
        row.Claimed = () => Claim(1);
        row.Doubled = () => Claim(2);

        void Claim(int times)
        {
            rewards.Take(quest, data, times);
            claimed();
            if (times == 1 && data.Settings.LeadsOut) signalBus.Fire<CloseAllWindowsSignal>();
        }
    }

    private static void ShowReached(TaskRow row, MissionData data)
    {
        var (mission, stage) = (data.Settings, data.Stage);
        var description = FillIn(data, stage?.Brings ?? mission.MissionDescription);
        row.Show(stage?.Title ?? mission.MissionTitle, description, MissionSigns.For(mission.MissionTypeEnum), 1, 1);
        row.Chosen = null;
    }

    private void ShowOpen(TaskRow row, MissionData data)
    {
        var mission = data.Settings;
        var progress = texts.CountProgress(data);
        var description = FillIn(data, descriptions.Describe(data, progress));
        var sign = MissionSigns.For(mission.MissionTypeEnum);
        row.Show(mission.MissionTitle, description, sign, progress.Reach, progress.Target, data.NextPrize);
        if (mission.MissionTypeEnum == MissionTypeEnum.CreateCivilization) guests.ShowNext(row);
        row.Chosen = !guide.CanLeadTo(mission) ? null : () =>
        {
            quests.Follow(data);
            atHand.SetOut(mission.Errand);
        };
    }

    /// <summary>Replaces the star in a description by the progress of the mission.</summary>
    private static string FillIn(MissionData data, string description) =>
        description.Replace("*", $"{data.CurrentTargetMissionValue} / {data.Settings.TargetMissionValue}", StringComparison.Ordinal);

    private void ShowReward(TaskRow row, QuestData quest)
    {
        if (IsLastRewardWaiting) row.Show("The last reward", "Every quest is done. Take it, then look at what you have made.", "trophy", 1, 1);
        else row.Show("Chapter complete", "All its quests are done. This one is for the whole chapter.", "trophy", 1, 1);
        row.ShowRewards(quests.GetRewardFromFirebase(quest.QuestTypeEnum), 0);
        row.SetState(GoalStateEnum.Ready, rewards.CanBeDoubled);
        row.Chosen = null;
        row.Requester = AdRequesterEnum.QuestReward;
        row.Claimed = () => Claim(1);
        row.Doubled = () => Claim(2);

        void Claim(int times)
        {
            if (quest.Claimed) return;
            rewards.Take(quest, mission: null, times);
            signalBus.Fire<CloseAllWindowsSignal>(); // The quest is celebrated in the world.
        }
    }
}
