namespace Quenvell.Data;

/// <summary>The poses between which a healing structure moves.</summary>
public sealed class HealingStructureAnimationFramesSO : IConfigurationAsset
{
    public Dictionary<HealingStructureAnimationFrameTypeEnum, HealingStructureAnimationFrameData> MedPodAnimationFrames { get; set; } = [];
}

/// <summary>How its parts stand in one pose, seen from where they are fixed.</summary>
public sealed class HealingStructureAnimationFrameData
{
    /// <summary>Seconds to get there.</summary>
    public float TransitionTime { get; set; } = 1;

    /// <summary>Degrees.</summary>
    public Vector3 TopDoorLocalRotation { get; set; }

    /// <inheritdoc cref="TopDoorLocalRotation"/>
    public Vector3 RightDoorLocalRotation { get; set; }

    /// <inheritdoc cref="TopDoorLocalRotation"/>
    public Vector3 LeftDoorLocalRotation { get; set; }

    public Vector3 ToolHeadLocalPosition { get; set; }
}
