namespace Quenvell.Game;

/// <summary>The player sends out an expedition, for so many hours.</summary>
public sealed class BeginExpeditionSignal
{
    public ExpeditionGroupTypeEnum ExpeditionGroup;

    public ExpeditionTypeEnum ExpeditionType;

    public float ExpeditionTime;
}

/// <summary>The player looks at what a longer or shorter expedition brings.</summary>
public sealed class SetExpeditionRewardsInfoSignal
{
    public float ExpeditionTime;

    public ExpeditionTypeEnum ExpeditionType;
}

/// <summary>An expedition is back.</summary>
public sealed class ExpeditionCompleteSignal
{
    public ExpeditionGroupTypeEnum ExpeditionGroup;

    public ExpeditionTypeEnum ExpeditionType;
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
