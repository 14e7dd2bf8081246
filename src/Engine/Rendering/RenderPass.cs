namespace Corvamere.Engine;

/// <summary>When a material is drawn. The order keeps soft things from cutting into each other.</summary>
public enum RenderPass
{
    /// <summary>Fills what lies behind everything and leaves no depth.</summary>
    Ground,

    /// <summary>What lies deep below the ground and shines through it. Only what is one-sided leaves depth, and nothing on the ground meets that.</summary>
    Depths,

    /// <summary>Contact shadows and pools of light.</summary>
    Shadows,

    /// <summary>Rings, discs and other signs on the ground.</summary>
    Marks,

    /// <summary>Lit bodies with depth.</summary>
    Solids,

    /// <summary>Beams, coils and trails.</summary>
    Strands,

    /// <summary>Particles and glows, far to near.</summary>
    Sprites,

    /// <summary>Large soft bodies, far to near.</summary>
    Bodies,
}
