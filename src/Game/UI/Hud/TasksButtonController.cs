namespace Quenvell.UI;

/// <summary>The same for the tasks, which lie in the window of all productions.</summary>
public sealed class TasksButtonController : GenericInGameUIButton
{
    public TasksButtonController() => WindowType = WindowTypeEnum.TasksWindow;

    protected override void Send(bool isOpen) => SignalBus.Fire(new ProductionProgressContainerWindowSignal { WindowType = WindowType, State = isOpen });
}
