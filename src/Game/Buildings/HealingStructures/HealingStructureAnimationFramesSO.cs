namespace Quenvell.Data;

/// <summary>The poses between which the parts of the med pod move.</summary>
public sealed class HealingStructureAnimationFramesSO : IConfigurationAsset
{
    public Dictionary<HealingStructureAnimationFrameTypeEnum, HealingStructureAnimationFrameData> MedPodAnimationFrames { get; set; } = [];
}

/// <summary>The pose of the moving parts, relative to where they are attached.</summary>
public sealed class HealingStructureAnimationFrameData
{
    /// <summary>Seconds that the parts take to reach this pose.</summary>
    public float TransitionTime { get; set; } = 1;

    /// <summary>Rotation in degrees.</summary>
    public Vector3 TopDoorLocalRotation { get; set; }

    /// <inheritdoc cref="TopDoorLocalRotation"/>
    public Vector3 RightDoorLocalRotation { get; set; }

    /// <inheritdoc cref="TopDoorLocalRotation"/>
    public Vector3 LeftDoorLocalRotation { get; set; }

    public Vector3 ToolHeadLocalPosition { get; set; }
}
