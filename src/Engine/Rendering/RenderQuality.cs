namespace Corvamere.Engine;

/// <summary>The effort for a frame. The interface is always sharp.</summary>
public enum RenderQuality
{
    /// <summary>Half the resolution for the world, without bloom and pools of light.</summary>
    Low,

    /// <summary>Three quarters of the resolution for the world.</summary>
    Medium,

    High,
}
