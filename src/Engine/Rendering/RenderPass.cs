namespace Corvamere.Engine;

/// <summary>The order in which materials are drawn. It keeps soft things from cutting into each other.</summary>
public enum RenderPass
{
    /// <summary>Fills the background and doesn't write depth.</summary>
    Ground,

    /// <summary>
    /// Things deep below the ground that shine through it. Only one-sided materials write depth here, which never affects things on the ground.
    /// </summary>
    Depths,

    /// <summary>Contact shadows and pools of light.</summary>
    Shadows,

    /// <summary>Rings, discs and other signs on the ground.</summary>
    Marks,

    /// <summary>Lit objects that write depth.</summary>
    Solids,

    /// <summary>Beams, coils and trails.</summary>
    Strands,

    /// <summary>Particles and glows, from far to near.</summary>
    Sprites,

    /// <summary>Large soft objects, from far to near.</summary>
    Bodies,
}
