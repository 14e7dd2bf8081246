namespace Quenvell.Game.ECS;

/// <summary>Circles on the ground; heights do not matter.</summary>
public static class MathUtilsSystem
{
    public static bool IsEntityInOtherEntityRadius(in Transform entity, in Transform otherEntity, float radius)
    {
        var (x, z) = (otherEntity.Position.X - entity.Position.X, otherEntity.Position.Z - entity.Position.Z);
        return x * x + z * z < radius * radius;
    }

    /// <summary>The same point for the same seed.</summary>
    public static Vector3 GetRandomPointOnCircle(uint seed, float radius) => GetPointOnCircle(new SeededRandom(seed).Part() * MathF.Tau, radius);

    /// <param name="angle">In radians, from the x axis towards z.</param>
    public static Vector3 GetPointOnCircle(float angle, float radius) => new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * radius;
}
