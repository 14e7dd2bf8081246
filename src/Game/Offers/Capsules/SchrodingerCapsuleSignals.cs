namespace Quenvell.Game;

/// <summary>Shows the opening of capsules or leaves it.</summary>
public sealed class SchrodingerCapsuleSceneSignal
{
    public bool State;
}

/// <summary>The player wants to open a capsule, of this kind if they have one.</summary>
public readonly record struct OpenSchrodingerCapsuleSignal(ResourceTypeEnum SchrodingerCapsuleType);

/// <summary>A capsule was opened and removed from the wallet.</summary>
public readonly record struct SchrodingerCapsuleOperationSignal(CollectionOperationTypeEnum OperationType, ResourceTypeEnum SchrodingerCapsuleType, int Count);
