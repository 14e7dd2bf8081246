using System.Text.Json.Serialization;

namespace Quenvell.Data;

/// <summary>What missions pay.</summary>
public sealed class MissionRewardsJsonObject
{
    [JsonPropertyName("mission_rewards")]
    public List<MissionRewardItemJsonObject> MissionRewards { get; set; } = [];
}

/// <summary>What one mission pays.</summary>
public sealed class MissionRewardItemJsonObject
{
    /// <summary>The mission's id.</summary>
    public string Id { get; set; } = "";

    public Dictionary<ResourceTypeEnum, int>? Resource { get; set; }
}
