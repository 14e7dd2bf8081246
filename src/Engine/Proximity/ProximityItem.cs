/*
 * Compares squared distances in the X-Z plane, ignoring height; circles that just meet at their
 * edges don't touch.
 */
namespace Corvamere.Engine;

internal readonly record struct ProximityItem(float X, float Z, float Reach, uint Category, Entity Entity)
{
    public bool Touches(Vector3 point, float radius)
    {
        var x = X - point.X;
        var z = Z - point.Z;
        var distance = Reach + radius;
        return x * x + z * z < distance * distance;
    }
}
