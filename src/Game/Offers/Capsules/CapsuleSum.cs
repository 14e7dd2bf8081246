namespace Quenvell.Game;

/// <summary>Shows what several capsules held, until the player takes it.</summary>
public sealed class CapsuleSum : WidgetComponent
{
    private const int MostInRow = 8;

    [Content] private readonly Label _title = null!;
    [Content] private readonly ItemList _blueprints = null!;
    [Content] private readonly ItemList _resources = null!;
    [Content] private readonly Button _okButton = null!;

    private BlueprintMediator _recipes = null!;
    private WindowsModel _windows = null!;
    private SignalBus _signalBus = null!;

    public event Action? Taken;

    public void Init(BlueprintMediator recipes, WindowsModel windows, SignalBus signalBus) =>
        (_recipes, _windows, _signalBus) = (recipes, windows, signalBus);

    public void Show(int capsules, IReadOnlyList<BaseDropRewardData> drops)
    {
        _title.Text = $"{capsules} capsules held";
        _resources.Show<ResourceCell, IGrouping<ResourceTypeEnum, ResourceDropRewardData>>(
            [.. drops.OfType<ResourceDropRewardData>().GroupBy(static drop => drop.ResourceType).OrderBy(static same => same.Key)],
            static (cell, same) => cell.ShowGain(same.Key, same.Sum(static drop => drop.Count)));
        var cells = _resources.Count;
        var rows = (_resources.Count + MostInRow - 1) / MostInRow;
        if (rows > 0) ((GridLayout)_resources.Object).Columns = (cells + rows - 1) / rows; // Fills all rows evenly.
        _blueprints.Object.Active = drops.Any(static drop => drop is BlueprintDropRewardData);
        _blueprints.Show<IconTextBox, BlueprintDropRewardData>(
            [.. drops.OfType<BlueprintDropRewardData>()],
            (card, drop) => card.Show(drop.ResourceType, _recipes.GetBlueprintSO(drop.BlueprintType)!.DisplayName));
        Object.Active = true;
    }

    protected override void Created()
    {
        _okButton.Clicked += Take;
        _windows.AddPanel(Widget);
    }

    /// <summary>Each resource flies to its balance in the HUD.</summary>
    private void Take()
    {
        foreach (var cell in _resources.Rows)
            _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [cell.Get<IconTextBox>()!.ResourceType], EmitterRect = (Widget)cell });
        Object.Active = false;
        Taken?.Invoke();
    }
}
