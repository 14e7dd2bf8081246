using System.Numerics;

namespace Corvamere.Bake;

/// <summary>The solid at one point: the distance to its surface, and how that surface looks.</summary>
/// <param name="Distance">Negative inside.</param>
/// <param name="Colour">Red, green and blue from 0 to 1.</param>
/// <param name="Glow">How much the surface shines by itself, from 0 to 1.</param>
/// <param name="Gloss">0 is dull like chalk, 1 is glossy like glass.</param>
internal readonly record struct Surface(float Distance, Vector3 Colour, float Glow = 0, float Gloss = 0.3f)
{
    /// <summary>Returns the surface of a lamp at points where there is one, and otherwise the same surface.</summary>
    public Surface Lit(bool isLamp, Vector3 colour, float glow = 1) => isLamp ? this with { Colour = colour, Glow = glow } : this;

    /// <summary>The union of both solids. The joint is rounded with this radius.</summary>
    public Surface And(Surface other, float joint = 0)
    {
        var nearer = Distance < other.Distance ? this : other;
        return joint <= 0 ? nearer : nearer with { Distance = Shapes.Either(Distance, other.Distance, joint) };
    }
}
