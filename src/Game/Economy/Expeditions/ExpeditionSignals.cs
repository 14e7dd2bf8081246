namespace Quenvell.Game;

/// <summary>The player sends out an expedition, for so many hours.</summary>
public sealed class BeginExpeditionSignal
{
    public ExpeditionGroupTypeEnum ExpeditionGroup;

    public ExpeditionTypeEnum ExpeditionType;

    public float ExpeditionTime;
}

/// <summary>The player calls an expedition back.</summary>
public sealed class CancelExpeditionSignal
{
    public ExpeditionGroupTypeEnum ExpeditionGroup;

    public ExpeditionTypeEnum ExpeditionType;

    public string ExpeditionID = "";
}

/// <summary>The player claims what an expedition brought.</summary>
public sealed class ClaimExpeditionRewardsSignal
{
    public ExpeditionGroupTypeEnum ExpeditionGroup;

    public ExpeditionTypeEnum ExpeditionType;

    public string ExpeditionID = "";
}

/// <summary>The player claims a multiple after a video.</summary>
public sealed class ClaimExpeditionRewardsAdsSignal
{
    public ExpeditionGroupTypeEnum ExpeditionGroup;

    public ExpeditionTypeEnum ExpeditionType;

    public string ExpeditionID = "";

    public int MultiplyValue;
}
