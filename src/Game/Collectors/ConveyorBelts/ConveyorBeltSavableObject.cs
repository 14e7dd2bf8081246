namespace Quenvell.Game;

/// <summary>Saves the cosmic strings of all layers and the loads on them.</summary>
public abstract class ConveyorBeltSavableObject(SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Structures, SaveKeysEnum.ConveyorBeltManager)
{
    [SaveField] private List<ConveyorBeltData> _conveyorBeltDataList = [];
    [SaveField] private List<ConveyorBeltResourcesPacket> _conveyorBeltResourcesPackets = [];
    [SaveField] private int _lastPacketId;

    public IReadOnlyList<ConveyorBeltData> ConveyorBeltDataList => _conveyorBeltDataList;

    public IReadOnlyList<ConveyorBeltResourcesPacket> ConveyorBeltResourcesPackets => _conveyorBeltResourcesPackets;

    /// <summary>Returns the cosmic string of this graviton, or null.</summary>
    public ConveyorBeltData? GetConveyorBeltDataByParentUID(string ownerUid) =>
        _conveyorBeltDataList.Find(ownerUid, static (belt, owner) => belt.ParentUID == owner);

    protected void AddConveyorBelt(ConveyorBeltData belt)
    {
        _conveyorBeltDataList.Add(belt);
        SaveFields(forceImmediateWrite: true);
    }

    /// <summary>Gives the packet its id and saves it until delivery.</summary>
    protected void AddResourcesPacket(ConveyorBeltResourcesPacket packet)
    {
        packet.ID = _lastPacketId = _lastPacketId == int.MaxValue ? 0 : _lastPacketId + 1;
        _conveyorBeltResourcesPackets.Add(packet);
        SaveFields(forceImmediateWrite: false);
    }

    /// <summary>Removes and returns the packet, or returns null if no packet has this id.</summary>
    protected ConveyorBeltResourcesPacket? TakeResourcesPacket(int id)
    {
        if (_conveyorBeltResourcesPackets.Find(packet => packet.ID == id) is not { } packet) return null;
        _conveyorBeltResourcesPackets.Remove(packet);
        SaveFields(forceImmediateWrite: true);
        return packet;
    }
}
