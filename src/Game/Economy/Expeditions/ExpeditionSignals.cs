namespace Quenvell.Game;

/// <summary>Sends out an expedition. The time is in hours.</summary>
public sealed class BeginExpeditionSignal
{
    public ExpeditionGroupTypeEnum ExpeditionGroup;

    public ExpeditionTypeEnum ExpeditionType;

    public float ExpeditionTime;
}

public sealed class CancelExpeditionSignal
{
    public ExpeditionGroupTypeEnum ExpeditionGroup;

    public ExpeditionTypeEnum ExpeditionType;

    public string ExpeditionID = "";
}

public sealed class ClaimExpeditionRewardsSignal
{
    public ExpeditionGroupTypeEnum ExpeditionGroup;

    public ExpeditionTypeEnum ExpeditionType;

    public string ExpeditionID = "";
}

/// <summary>Claims a multiple of what an expedition has brought, after a video.</summary>
public sealed class ClaimExpeditionRewardsAdsSignal
{
    public ExpeditionGroupTypeEnum ExpeditionGroup;

    public ExpeditionTypeEnum ExpeditionType;

    public string ExpeditionID = "";

    public int MultiplyValue;
}
