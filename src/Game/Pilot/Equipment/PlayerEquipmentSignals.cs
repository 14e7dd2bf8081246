namespace Quenvell.Game;

/// <summary>Gives a piece of equipment, takes it away, puts it on or off.</summary>
public sealed class PlayerEquipmentOperationSignal
{
    public PlayerEquipmentOperationTypeEnum PlayerEquipmentOperationType;

    public EquipmentTypeEnum EquipmentType;

    public double GrantTime;
}

/// <summary>The player wears something else.</summary>
public readonly record struct PlayerEquipmentChangeSignal;

/// <summary>Shows or hides the force field around the player's character.</summary>
public readonly record struct PlayerForceFieldSetEnabledSignal(bool IsEnabled);
