namespace Quenvell.Game;

/// <summary>Saves which tasks of <see cref="DebugChecklist"/> are done.</summary>
public sealed class DebugChecklistManager(SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.ChecklistManager), IInitializable
{
    [SaveField] private bool _task0State;
    [SaveField] private bool _task1State;
    [SaveField] private bool _task2State;
    [SaveField] private bool _task3State;
    [SaveField] private bool _task4State;
    [SaveField] private bool _task5State;

    public void Initialize() => LoadFields();

    public bool IsDone(int task) => StateOf(task);

    public void Complete(int task)
    {
        StateOf(task) = true;
        SaveFields(forceImmediateWrite: false);
    }

    private ref bool StateOf(int task)
    {
        switch (task)
        {
            case 0: return ref _task0State;
            case 1: return ref _task1State;
            case 2: return ref _task2State;
            case 3: return ref _task3State;
            case 4: return ref _task4State;
            default: return ref _task5State;
        }
    }
}
