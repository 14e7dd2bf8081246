namespace Quenvell.Game;

/// <summary>Lets the player see from farther away what he comes into, the more planets of his circle there.</summary>
public sealed class SystemSight(PlanetMediator planets)
{
    private const float WithPlanet = 100;
    private const float ForEachOrbit = 260;

    /// <summary>From farther away his outer planets would fit in, but none would be worth a look.</summary>
    private const float Farthest = 600;

    /// <summary>Of how much farther away it is: so far up the middle of the picture lies, or the planets behind the star would be under the counters.</summary>
    private const float Rise = 0.13f;

    private static readonly Vector3 UpThePicture = Vector3.Normalize(new Vector3(1, 0, 1));

    /// <summary>What the player sees in the middle when he comes to a star, from there.</summary>
    public Vector3 FindMiddle(string star) => SolarSystemController.Beside + UpThePicture * (Rise * FindFarther(star));

    /// <summary>How much farther than usual the camera stands.</summary>
    public float FindFarther(string star)
    {
        var farther = 0f;
        foreach (var planet in planets.GetDataFromSave())
        {
            if (planet.ParentUID == star && planet.CurrentPlanetState != PlanetStateEnum.Configuration)
                farther = Math.Max(farther, WithPlanet + ForEachOrbit * planet.Orbit);
        }

        return Math.Min(farther, Farthest);
    }
}
