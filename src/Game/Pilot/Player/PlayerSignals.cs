namespace Quenvell.Game;

/// <summary>The player's character has appeared.</summary>
public readonly record struct PlayerSpawnSignal(PlayerCharacterMonoModel PlayerCharacterMonoModel);

/// <summary>Plays an effect around the player's character.</summary>
public sealed class PlayerVFXSignal
{
    public PlayerVFXTypeEnum Type;
}

/// <summary>Points the character's arrow at a place, or back at the middle.</summary>
public sealed class SetPlayerArrowDirectionSignal
{
    public bool IsCustomDirection;

    public Vector3 TargetPoint;
}

/// <summary>Shows or hides the character's arrow.</summary>
public sealed class PlayerArrowDirectionSetEnabledSignal
{
    public bool IsEnabled;
}

/// <summary>The player's health is used up.</summary>
public sealed class PlayerDeadSignal;

/// <summary>The player comes back; paid for, the load is kept.</summary>
public sealed class PlayerRespawnSignal
{
    public bool Premium;
}

/// <summary>Opens or closes the window in which the player comes back.</summary>
public sealed class PlayerRespawnWindowSignal : WindowSignal;

/// <summary>Changes what moves the player's character.</summary>
public sealed class PlayerCharacterChangeStateSignal
{
    public PlayerCharacterStateTypeEnum PlayerCharacterStateTypeEnum;
}

/// <summary>Shows or hides the player's character.</summary>
public sealed class PlayerCharacterVisualizationEnableSignal
{
    public bool IsEnabled;
}

/// <summary>Moves the player's character aside, or back to its place.</summary>
public readonly record struct ModifyPlayerCharacterMonoMovement(bool ClearMovementOffset, Vector3? MovementOffset);
