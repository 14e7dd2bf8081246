namespace Quenvell.UI;

/// <summary>Shows the open quests with their missions in the quest window, where the player claims the rewards.</summary>
public sealed class MissionRows(QuestManager quests, SignalBus signalBus)
{
    /// <param name="list">Gets a section for each quest.</param>
    /// <param name="claimed">Called after the player has claimed a mission or a quest.</param>
    public void Show(ItemList list, Action claimed) => list.Show<Section, QuestData>(
        quests.GetQuestDataList().FindAll(static quest => quest.IsOpen), (section, quest) => Show(section, quest, claimed));

    private void Show(Section section, QuestData quest, Action claimed)
    {
        section.Show(
            quests.GetQuestSO(quest.QuestTypeEnum)!.QuestTitle,
            $"{quest.MissionDataList.Count(static mission => mission.IsClaimed)}/{quest.MissionDataList.Count}");
        List<MissionData?> rows = [.. quest.MissionDataList];
        if (quest.Completed) rows.Add(null); // Null stands for the quest's own reward.
        section.Rows.Show<TaskRow, MissionData?>(rows, (row, mission) =>
        {
            if (mission is null) ShowReward(row, quest, claimed);
            else ShowMission(row, quest, mission, claimed);
        });
    }

    private void ShowMission(TaskRow row, QuestData quest, MissionData data, Action claimed)
    {
        var mission = data.Settings;
        var (value, target) = (data.CurrentTargetMissionValue, mission.TargetMissionValue);
        var description = mission.MissionDescription.Replace("*", $"{value} / {target}", StringComparison.Ordinal);
        var rewards = quests.GetMissionRewards(data);
        row.Show(mission.MissionTitle, description, MissionSigns.For(mission.MissionTypeEnum), value, target);
        row.ShowRewards(CollectionUtils.ToAmounts(rewards), data.IsClaimed ? 0 : (int)mission.ExpValue);
        row.SetState(Goal.StateOf(data.IsClaimed, isReady: data.IsCompleted));
        var count = data.IsCompleted ? "" : $"{NumberUtils.ToShortScale(value)} <small>/ {NumberUtils.ToShortScale(target)}</small>";
        ShowNotes(row, count, isPaid: data.IsClaimed && rewards.Count > 0);
        row.Requester = AdRequesterEnum.MissionReward;
        row.Claimed = () =>
        {
            Claim(times: 1);
            if (mission.LeadsOut) signalBus.Fire(new QuestWindowSignal { State = false });
        };
        row.Doubled = () => Claim(times: 2);

        void Claim(int times)
        {
            signalBus.Fire(new MissionEndSignal
            {
                QuestId = quest.QuestID,
                MissionId = data.MissionID,
                Exp = mission.ExpValue * times,
                Resource = rewards.ToDictionary(static reward => reward.Key, reward => reward.Value * times),
            });
            claimed();
        }
    }

    /// <param name="count">How far an open mission is.</param>
    /// <param name="isPaid">Whether the row says that the player has already got the rewards.</param>
    private static void ShowNotes(TaskRow row, string count, bool isPaid)
    {
        row.Object.Find<Label>("ProgressText").Text = count;
        row.Object.Find<Label>("Paid").Active = isPaid;
    }

    private void ShowReward(TaskRow row, QuestData quest, Action claimed)
    {
        var rewards = quests.GetRewardFromFirebase(quest.QuestTypeEnum);
        row.Show("Quest complete", "All missions are done. This one is for the whole quest.", "trophy", 1, 1);
        row.ShowRewards(rewards, 0);
        row.SetState(GoalStateEnum.Ready);
        ShowNotes(row, count: "", isPaid: false);
        row.Requester = AdRequesterEnum.QuestReward;
        row.Claimed = () => Claim(times: 1);
        row.Doubled = () => Claim(times: 2);

        void Claim(int times)
        {
            if (quest.Claimed) return;
            signalBus.Fire(new QuestClaimedSignal { QuestData = quest });
            foreach (var (resource, amount) in rewards) signalBus.Fire(ResourceSignal.Add(resource, amount * times));
            claimed();
        }
    }
}
