namespace Corvamere.Engine;

/// <summary>How a rounded rectangle looks.</summary>
public record struct Surface
{
    /// <summary>At most half the shorter side, so a large number gives round ends.</summary>
    public float Radius { get; set; }

    public Gradient Fill { get; set; }

    /// <summary>The width of the border, inside the rectangle.</summary>
    public float Border { get; set; }

    public Colour Edge { get; set; }

    /// <summary>White added at the upper edge, and the height over which it fades.</summary>
    public Vector2 Sheen { get; set; }

    /// <summary>How far the shadow drops, how soft and how dark it is.</summary>
    public Vector3 Shadow { get; set; }

    /// <summary>Light around it, with its strength as alpha.</summary>
    public Colour Glow { get; set; }

    public float GlowSoftness { get; set; }

    /// <summary>How much of the border is lost at the lower edge.</summary>
    public float EdgeFade { get; set; }
}
