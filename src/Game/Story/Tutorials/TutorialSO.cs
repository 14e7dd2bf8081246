namespace Quenvell.Data;

public sealed class TutorialSO : IConfigurationAsset
{
    public List<TutorialStepSO> TutorialSteps { get; set; } = [];

    /// <summary>What happens when the lesson is over.</summary>
    public TutorialCustomActionTypeEnum TutorialCustomActionType { get; set; }

    /// <summary>The lesson that follows at once.</summary>
    public TutorialTypeEnum NextTutorialType { get; set; }

    /// <summary>A lesson that teaches the same in another way, and is done together with this one.</summary>
    public TutorialTypeEnum Twin { get; set; }

    /// <summary>The layer in which the lesson can be learned. Null for any layer.</summary>
    public LayerTypeEnum? Layer { get; set; }

    /// <summary>A player who has completed this mission needs no lesson.</summary>
    public MissionIDTypeEnum TaughtMission { get; set; }

    /// <summary>A player who has been in this layer needs no lesson.</summary>
    public LayerTypeEnum? TaughtLayer { get; set; }

    public bool HideRightMenu { get; set; } = true;

    public bool HideLeftMenu { get; set; } = true;

    public bool IgnoreDamage { get; set; } = true;
}
