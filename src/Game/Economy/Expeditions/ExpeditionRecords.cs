namespace Quenvell.Data;

/// <summary>An expedition under way or back home.</summary>
public sealed class ExpeditionData
{
    public string ExpeditionID = "";

    /// <summary>In hours.</summary>
    public float ExpeditionTime;

    public ExpeditionTypeEnum ExpeditionType;

    public ExpeditionGroupTypeEnum ExpeditionGroup;

    public bool IsExpeditionReadyToClaim;
}
