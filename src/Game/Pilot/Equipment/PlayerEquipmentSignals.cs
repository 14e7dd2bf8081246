namespace Quenvell.Game;

/// <summary>Gives, removes or puts on equipment.</summary>
public sealed class PlayerEquipmentOperationSignal
{
    public PlayerEquipmentOperationTypeEnum PlayerEquipmentOperationType;

    public EquipmentTypeEnum EquipmentType;

    public double GrantTime;
}

/// <summary>Sent when the player has put on or taken off equipment.</summary>
public readonly record struct PlayerEquipmentChangeSignal;
