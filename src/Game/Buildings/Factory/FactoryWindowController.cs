/*
 * Connects the recipes, the running jobs and the player's resources to the widgets of one window.
 * Created sets what a choice does, and Enabled subscribes to the signals and fills the parts from
 * the current state. From then on ProductionSignal redraws the jobs and UpdateResourceViewsSignal
 * the balances. Jobs start through ProductionManager, while a graviton is left to the placement
 * window.
 */
namespace Quenvell.UI;

/// <summary>The window of the factory, where the player places gravitons, turns resources into others, and sees what is being made.</summary>
public sealed class FactoryWindowController : SceneComponent
{
    [Content] private readonly TabBar _tabs = null!;
    [Content] private readonly ChoiceCard _graviton = null!;
    [Content] private readonly Workbench _makePage = null!;
    [Content] private readonly ItemList _cards = null!;
    [Content] private readonly Widget _noJobs = null!;
    [Content] private readonly ItemList _rows = null!;

    [Service] private readonly ProductionManager _factory = null!;
    [Service] private readonly ProductionBlueprintsSO _recipes = null!;
    [Service] private readonly StructureManager _structures = null!;
    [Service] private readonly FieldAutomation _automation = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _graviton.Chosen = Place;
        // A started job comes back through ProductionSignal, which TryStart fires and ShowJobs
        // hears, so nothing is redrawn here. If the player can't pay, TryStart takes nothing and
        // fires nothing.
        _makePage.Chosen = (recipe, portions) => _factory.TryStart(recipe, portions);
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<ProductionSignal>(ShowJobs, WhileEnabled);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(ShowBalances, WhileEnabled);
        _tabs.Select(0);
        var graviton = _structures.GetBlueprint(StructureTypeEnum.Graviton);
        _graviton.Show(graviton.StructureName, "Works over a field. Farther out it costs more.", new Dictionary<ResourceTypeEnum, double>(), graviton.Resources);
        // The first match wins: a graviton that is still locked shows the quest as the reason,
        // even in space.
        if (!_automation.IsUnlocked(StructureTypeEnum.Graviton)) _graviton.SetState(GoalStateEnum.Locked, "Locked by quest");
        else if (_views.IsInSpace) _graviton.SetState(GoalStateEnum.Locked, "There are no fields here");
        else _graviton.SetState(GoalStateEnum.Ready);
        _makePage.Show(_recipes.Productions, first: null);
        ShowBalances();
        ShowJobs();
    }

    private void Place()
    {
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.FactoryWindow));
        _signalBus.Fire(WindowSignal.Open(WindowTypeEnum.StructurePlacementWindow));
    }

    /// <summary>Shows on each recipe how much of its product the player owns.</summary>
    private void ShowBalances()
    {
        // Cards and recipes are paired by position, so the rows must keep the order of
        // Productions. Zip ends with the shorter of the two, so before there are rows this does
        // nothing.
        foreach (var (card, recipe) in _cards.Rows.Zip(_recipes.Productions))
            card.Get<IconTextBox>()!.Show(recipe.MainProduct, NumberUtils.ToShortScale(_wallet.ReturnResourceValue(recipe.MainProduct)));
    }

    private void ShowJobs()
    {
        _noJobs.Active = _factory.ProductionDataList.Count == 0;
        _rows.Show<ProductionRow, ProductionData>(
            _factory.ProductionDataList, static (row, job) => row.Show(job.Product, job.MultiplierValue, job.ProductionGUID, ProductionManager.Timer));
    }
}
