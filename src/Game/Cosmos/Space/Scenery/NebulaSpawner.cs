namespace Quenvell.Game;

/// <summary>Winds copies of something into a spiral on the ground, which grows by the same width with each turn.</summary>
public static class NebulaSpawner
{
    /// <summary>Where the copies are, from the middle outwards.</summary>
    /// <param name="instancesCount">How many there are.</param>
    /// <param name="radiusGainPerRevolution">How much farther out it is after a turn.</param>
    /// <param name="instanceDistance">How far it goes on along the spiral with each copy. The more of a turn that is, the more arms one sees.</param>
    public static Vector3[] Spawn(int instancesCount = 100, float radiusGainPerRevolution = 1, float instanceDistance = 1)
    {
        var places = new Vector3[Math.Max(0, instancesCount)];
        for (var i = 0; i < places.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * instanceDistance / radiusGainPerRevolution);
            places[i] = new Vector3(cos, 0, sin) * (i * instanceDistance / MathF.Tau);
        }

        return places;
    }
}
