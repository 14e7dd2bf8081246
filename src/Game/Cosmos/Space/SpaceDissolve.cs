namespace Quenvell.Game;

/// <summary>Lets one view of space dissolve into the next. Around a star that both views show, the picture grows or shrinks with it.</summary>
public sealed class SpaceDissolve(Stage stage, PlayerOnScreen pilot)
{
    /// <summary>Size of the orbits in a solar system, relative to the sector.</summary>
    private const float GrowthInside = PlanetUtilsSystem.DistanceBetweenPlanets / PlanetUtilsSystem.DistanceBetweenSimplifiedPlanets;

    /// <param name="before">The star whose solar system is shown, or null in a sector.</param>
    /// <param name="next">The same for the next view.</param>
    public void Begin(StarData? before, StarData? next)
    {
        if (before is null && next is not null) Begin(next, GrowthInside);
        else if (before is not null && next is null) Begin(before, 1 / GrowthInside);
        else stage.Dissolve();
    }

    private void Begin(StarData star, float growth) => stage.Dissolve(star.StarPosition, growth, pilot.Shown?.Place ?? default, () => pilot.Body);
}
