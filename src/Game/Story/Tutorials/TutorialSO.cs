namespace Quenvell.Data;

/// <summary>A lesson.</summary>
public sealed class TutorialSO : IConfigurationAsset
{
    /// <summary>One after another.</summary>
    public List<TutorialStepSO> TutorialSteps { get; set; } = [];

    /// <summary>What is done when it is over.</summary>
    public TutorialCustomActionTypeEnum TutorialCustomActionType { get; set; }

    /// <summary>The lesson that follows at once.</summary>
    public TutorialTypeEnum NextTutorialType { get; set; }

    /// <summary>Another way to the same lesson, which is learned with it.</summary>
    public TutorialTypeEnum Twin { get; set; }

    /// <summary>Where it can be learned, if not everywhere.</summary>
    public LayerTypeEnum? Layer { get; set; }

    /// <summary>Who has completed this mission has learned it by himself.</summary>
    public MissionIDTypeEnum TaughtMission { get; set; }

    /// <summary>Who has been in this layer has learned it by himself.</summary>
    public LayerTypeEnum? TaughtLayer { get; set; }

    /// <summary>The part of the HUD that it is about, if the story opens that. Before that there is nothing to show.</summary>
    public UITypeEnum About { get; set; }

    /// <summary>It is about a new button of the HUD: the first that it lights is the one that it opens.</summary>
    public bool TeachesButton =>
        TutorialSteps.SelectMany(static step => step.UIElements).FirstOrDefault() is var first && first != UITypeEnum.None
        && TutorialSteps.Exists(step => step.FeatureToUnlock == first);

    /// <summary>It can be heard on the way: it lights nothing and shows no place.</summary>
    public bool OnlySpeaks => TutorialSteps.TrueForAll(static step => step is { UIElements.Count: 0, CameraMovementTime: 0 });

    /// <summary>Until he has pressed the first button that it lights, the player may do something else, and learns it later.</summary>
    public bool CanWait { get; set; } = true;

    /// <summary>The right side of the HUD is away meanwhile.</summary>
    public bool HideRightMenu { get; set; } = true;

    /// <summary>The left side of the HUD is away meanwhile.</summary>
    public bool HideLeftMenu { get; set; } = true;

    /// <summary>Nothing hurts the player meanwhile.</summary>
    public bool IgnoreDamage { get; set; } = true;
}
