namespace Quenvell.Game;

/// <summary>All conveyor belts of all layers, and what is on its way over them.</summary>
public abstract class ConveyorBeltSavableObject(SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Structures, SaveKeysEnum.ConveyorBeltManager)
{
    [SaveField] private List<ConveyorBeltData> _conveyorBeltDataList = [];
    [SaveField] private List<ConveyorBeltResourcesPacket> _conveyorBeltResourcesPackets = [];
    [SaveField] private int _lastPacketId;

    /// <summary>The live list.</summary>
    public IReadOnlyList<ConveyorBeltData> ConveyorBeltDataList => _conveyorBeltDataList;

    /// <summary>The live list.</summary>
    public IReadOnlyList<ConveyorBeltResourcesPacket> ConveyorBeltResourcesPackets => _conveyorBeltResourcesPackets;

    /// <summary>The belt of a graviton.</summary>
    public ConveyorBeltData? GetConveyorBeltDataByParentUID(string ownerUid) =>
        _conveyorBeltDataList.Find(ownerUid, static (belt, owner) => belt.ParentUID == owner);

    protected void AddConveyorBelt(ConveyorBeltData belt)
    {
        _conveyorBeltDataList.Add(belt);
        SaveFields(forceImmediateWrite: true);
    }

    /// <summary>Gives the packet its number and keeps it until it is delivered.</summary>
    protected void AddResourcesPacket(ConveyorBeltResourcesPacket packet)
    {
        packet.ID = _lastPacketId = _lastPacketId == int.MaxValue ? 0 : _lastPacketId + 1;
        _conveyorBeltResourcesPackets.Add(packet);
        SaveFields(forceImmediateWrite: false);
    }

    /// <summary>Null if there is no such packet any more.</summary>
    protected ConveyorBeltResourcesPacket? TakeResourcesPacket(int id)
    {
        if (_conveyorBeltResourcesPackets.Find(packet => packet.ID == id) is not { } packet) return null;
        _conveyorBeltResourcesPackets.Remove(packet);
        SaveFields(forceImmediateWrite: true);
        return packet;
    }
}
