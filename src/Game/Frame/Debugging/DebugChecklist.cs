namespace Quenvell.UI;

/// <summary>A list of things to try in the game. Tasks are checked off automatically, also while the menu is closed.</summary>
public sealed class DebugChecklist : SceneComponent
{
    private static readonly (string Text, (ResourceTypeEnum Resource, double Amount)[] Needed)[] Tasks =
    [
        ("Collect 500 quarks and 500 nucleons", [(ResourceTypeEnum.Quark, 500), (ResourceTypeEnum.Nucleon, 500)]),
        ("Build a graviton", []),
        ("Travel between scale", []),
        ("Collect 1000 Hydrogen and 200 Helium", [(ResourceTypeEnum.Hydrogen, 1000), (ResourceTypeEnum.Helium, 200)]),
        ("Build a Star", []),
        ("Collect 100 Lithium", [(ResourceTypeEnum.Lithium, 100)]),
    ];

    [Service] private readonly DebugChecklistManager _manager = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private readonly Dictionary<ResourceTypeEnum, double> _balances = [];

    protected override void Created()
    {
        _signalBus.Subscribe<UpdateResourceViewsSignal>(OnBalance, Object.Lifetime);
        _signalBus.Subscribe<CreateGravitonSignal>(() => Complete(1), Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(() => Complete(2), Object.Lifetime);
        _signalBus.Subscribe<StructureBuildSignal>(OnBuilt, Object.Lifetime);
        Show();
    }

    private void OnBalance(UpdateResourceViewsSignal signal)
    {
        _balances[signal.ResourceType] = signal.ResourceValue;
        for (var task = 0; task < Tasks.Length; task++)
        {
            var needed = Tasks[task].Needed;
            if (needed.Length > 0 && Array.TrueForAll(needed, need => _balances.GetValueOrDefault(need.Resource) >= need.Amount)) Complete(task);
        }
    }

    private void OnBuilt(StructureBuildSignal signal)
    {
        if (signal.StructureGroupType == StructureGroupTypeEnum.Star) Complete(4);
    }

    private void Complete(int task)
    {
        if (_manager.IsDone(task)) return;
        _manager.Complete(task);
        Show();
    }

    private void Show() =>
        Object.Get<ItemList>()!.Show<Condition, int>([.. Enumerable.Range(0, Tasks.Length)], (row, task) => row.Show(Tasks[task].Text, _manager.IsDone(task)));
}
