namespace Corvamere.Engine;

/// <summary>How a rounded rectangle looks.</summary>
public record struct Surface
{
    /// <summary>Radius of the corners. At most half the shorter side is used, so a large number gives round ends.</summary>
    public float Radius { get; set; }

    public Gradient Fill { get; set; }

    /// <summary>The width of the border, inside the rectangle.</summary>
    public float Border { get; set; }

    public Colour Edge { get; set; }

    /// <summary>Strength of the white at the upper edge, and the height over which the white fades.</summary>
    public Vector2 Sheen { get; set; }

    /// <summary>Distance below the rectangle, softness and darkness of the shadow.</summary>
    public Vector3 Shadow { get; set; }

    /// <summary>Light around the rectangle. The alpha is its strength.</summary>
    public Colour Glow { get; set; }

    public float GlowSoftness { get; set; }

    /// <summary>How much the border fades towards the lower edge, from 0 to 1.</summary>
    public float EdgeFade { get; set; }
}
