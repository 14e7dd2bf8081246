/*
 * Answers each question about the supply of a resource in the negative, whatever the arguments: no
 * planet, not coming, an infinite wait.
 */
#pragma warning disable CA1822
namespace Quenvell.Game;

public sealed class PlanetSources
{
    public PlanetSO? Find(ResourceTypeEnum resource, double missing) => null;

    public PlanetSO? FindForming(ResourceTypeEnum resource, double seconds) => null;

    public bool IsComing(ResourceTypeEnum resource, double missing) => false;

    public double SecondsTo(ResourceTypeEnum resource, double missing) => double.PositiveInfinity;
}
