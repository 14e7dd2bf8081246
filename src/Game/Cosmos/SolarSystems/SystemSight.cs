namespace Quenvell.Game;

/// <summary>Finds how far away the camera stands in a solar system. It is farther away if there are more planets.</summary>
public sealed class SystemSight(PlanetMediator planets)
{
    private const float WithPlanet = 100;
    private const float ForEachOrbit = 260;

    /// <summary>From farther away, the outer planets would fit in but be too small.</summary>
    private const float Farthest = 600;

    /// <summary>
    /// How far the centre of the picture moves up, relative to the additional distance. Otherwise the counters would cover the planets behind the star.
    /// </summary>
    private const float Rise = 0.13f;

    private static readonly Vector3 UpThePicture = Vector3.Normalize(new Vector3(1, 0, 1));

    /// <summary>Returns the centre of the picture when the player comes to the star, relative to the star.</summary>
    public Vector3 FindMiddle(string star) => SolarSystemController.Beside + UpThePicture * (Rise * FindFarther(star));

    /// <summary>Returns how much farther away than usual the camera stands.</summary>
    public float FindFarther(string star)
    {
        var farther = 0f;
        foreach (var planet in planets.GetDataFromSave())
        {
            if (planet.ParentUID == star && !planet.IsSlot)
                farther = Math.Max(farther, WithPlanet + ForEachOrbit * planet.Orbit);
        }

        return Math.Min(farther, Farthest);
    }
}
