namespace Corvamere.Engine;

/// <summary>What a picture may cost. The interface is sharp at every step.</summary>
public enum RenderQuality
{
    /// <summary>Half the resolution for the world, no bloom, no pools of light.</summary>
    Low,

    /// <summary>Three quarters of the resolution for the world.</summary>
    Medium,

    High,
}
