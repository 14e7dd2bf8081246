/*
 * Keeps Take an instance method, though calling it has no effect.
 */
#pragma warning disable CA1822
namespace Quenvell.Game;

public sealed class WayToSite
{
    public void Take(Vector3 site) { }
}
