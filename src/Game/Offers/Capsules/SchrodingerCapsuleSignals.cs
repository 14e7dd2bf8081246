namespace Quenvell.Game;

/// <summary>Shows the opening of capsules or leaves it.</summary>
public sealed class SchrodingerCapsuleSceneSignal
{
    public bool State;
}

/// <summary>Capsules come into the wallet or leave it.</summary>
public readonly record struct SchrodingerCapsuleOperationSignal(CollectionOperationTypeEnum OperationType, ResourceTypeEnum SchrodingerCapsuleType, int Count);
