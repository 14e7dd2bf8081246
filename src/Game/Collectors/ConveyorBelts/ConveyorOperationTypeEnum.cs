namespace Quenvell.Game;

public enum ConveyorOperationTypeEnum
{
    None = 0,
    PushResources = 1,
    RegisterTimeManagerResources = 2,
    RemoveConveyorRequest = 3,
    PullResources = 4,
}
