/*
 * Shape of the JSON reward table in which QuestManager.GetMissionReward finds a row by mission id;
 * a row whose Resource is null pays nothing.
 */
using System.Text.Json.Serialization;

namespace Quenvell.Data;

public sealed class MissionRewardsJsonObject
{
    [JsonPropertyName("mission_rewards")]
    public List<MissionRewardItemJsonObject> MissionRewards { get; set; } = [];
}

public sealed class MissionRewardItemJsonObject
{
    /// <summary>The mission's id.</summary>
    public string Id { get; set; } = "";

    public Dictionary<ResourceTypeEnum, int>? Resource { get; set; }
}
