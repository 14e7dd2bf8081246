using System.Numerics;

namespace Corvamere.Bake;

/// <summary>A point of a solid: how far it is from the surface, and what the surface there is like.</summary>
/// <param name="Distance">Below 0 inside.</param>
/// <param name="Colour">0xRRGGBB as three parts from 0 to 1.</param>
/// <param name="Glow">How much of its light is its own.</param>
/// <param name="Gloss">0 is chalk, 1 is glass.</param>
internal readonly record struct Surface(float Distance, Vector3 Colour, float Glow = 0, float Gloss = 0.3f)
{
    /// <summary>Both solids; the joint is rounded so far.</summary>
    public Surface And(Surface other, float joint = 0)
    {
        if (joint <= 0) return Distance < other.Distance ? this : other;
        var part = Math.Clamp(0.5f + 0.5f * (other.Distance - Distance) / joint, 0, 1);
        var surface = part > 0.5f ? this : other;
        return surface with { Distance = float.Lerp(other.Distance, Distance, part) - joint * part * (1 - part) };
    }
}
