/*
 * Keeps no state: Order is always null, TellReason returns an empty text for every product, and
 * the Take overloads do nothing.
 */
#pragma warning disable CA1822
namespace Quenvell.Game;

public sealed class WayToPlace
{
    public (ResourceTypeEnum Resource, int Missing, string Reason)? Order => null;

    public string TellReason(ResourceTypeEnum product) => "";

    public void Take(BlueprintMachine machine, ResourceTypeEnum product, int missing = 0, string reason = "") { }

    public void Take(StructureTypeEnum building) { }

    public void Take(MissionPlace? place) { }
}
