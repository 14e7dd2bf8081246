namespace Quenvell.Game;

/// <summary>Computes places on a spiral on the ground. The spiral gets wider by the same distance with each turn.</summary>
public static class NebulaSpawner
{
    /// <summary>Returns the places, from the centre outwards.</summary>
    /// <param name="radiusGainPerRevolution">Distance by which the spiral gets wider with each turn.</param>
    /// <param name="instanceDistance">Distance between places along the spiral. If it is a large part of a turn, the places seem to form several arms.</param>
    public static Vector3[] Spawn(int instancesCount = 100, float radiusGainPerRevolution = 1, float instanceDistance = 1)
    {
        var places = new Vector3[Math.Max(0, instancesCount)];
        for (var i = 0; i < places.Length; i++)
            places[i] = Bearing.At(i * instanceDistance / radiusGainPerRevolution) * (i * instanceDistance / MathF.Tau);
        return places;
    }
}
