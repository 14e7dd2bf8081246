namespace Quenvell.Game;

/// <summary>Opens the window with the expeditions. The shortest one that brings this much of the resource is already chosen there.</summary>
public sealed class ExpeditionWindowSignal(ResourceTypeEnum wanted, double missing) : WindowSignal(WindowTypeEnum.ExpeditionWindow)
{
    public ResourceTypeEnum Wanted => wanted;

    public double Missing => missing;
}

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
