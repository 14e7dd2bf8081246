namespace Corvamere.Engine;

internal readonly record struct ProximityItem(float X, float Z, float Reach, uint Category, Entity Entity)
{
    public bool Touches(Vector3 point, float radius)
    {
        var (x, z, distance) = (X - point.X, Z - point.Z, Reach + radius);
        return x * x + z * z < distance * distance;
    }
}
