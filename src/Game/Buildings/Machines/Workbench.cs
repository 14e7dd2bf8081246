namespace Quenvell.UI;

/// <summary>Lets the player choose a recipe and the number of portions.</summary>
public sealed class Workbench : SceneComponent
{
    private const int AsManyAsPossible = 0;

    /// <summary>As many as possible never take longer than this. Otherwise one press could use up all of a resource and keep a machine busy for a week.</summary>
    private const double MostSeconds = 24 * TimeUtils.SecondsInHour;

    [Content] private readonly Carousel _cards = null!;
    [Content] private readonly Widget _nothing = null!;
    [Content] private readonly StepSlider _amount = null!;
    [Content] private readonly Recipe _recipe = null!;
    [Content] private readonly Button _startButton = null!;

    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly ProductionSliderValuesSO _settings = null!;

    private IReadOnlyList<BlueprintSO> _recipes = [];

    /// <summary>Called with the recipe and the number of portions when the player presses the button.</summary>
    public Action<BlueprintSO, int>? Chosen { get; set; }

    /// <summary>The recipe in the middle, or null if there is none.</summary>
    public BlueprintSO? InMiddle => _recipes.ElementAtOrDefault(Math.Max(0, _cards.Focus));

    /// <param name="first">The recipe to begin with, or null for the first one.</param>
    public void Show(IReadOnlyList<BlueprintSO> recipes, BlueprintSO? first)
    {
        _recipes = recipes;
        _nothing.Active = recipes.Count == 0;
        _recipe.Object.Active = _amount.Object.Active = !_nothing.Active;
        _cards.Get<ItemList>()!.Show<ResourceCell, BlueprintSO>(recipes, static (card, recipe) => card.Show(recipe.DisplayName, recipe.MainProduct, ""));
        _amount.Step = 0;
        _cards.ScrollTo(recipes.Index().FirstOrDefault(recipe => recipe.Item == first).Index, glides: false);
        if (_cards.Focus >= 0) _cards.Children[_cards.Focus].Get<ResourceCell>()!.IsChosen = true;
        Refresh();
    }

    protected override void Created()
    {
        _cards.FocusChanged += _ => Refresh();
        _amount.Changed += _ => Refresh();
        _recipe.Changed += () => _startButton.Interactable = InMiddle is not null && _recipe.IsCovered;
        _startButton.Clicked += Start;
    }

    protected override void Enabled() => _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);

    private int PortionsOf(BlueprintSO recipe)
    {
        if (_settings.ProductionSliderValues[_amount.Step] is not AsManyAsPossible and var portions) return portions;
        var affordable = recipe.Requirements.Min(cost => _wallet.ReturnResourceValue(cost.Key) / cost.Value);
        return Math.Max(1, (int)Math.Min(affordable, MostSeconds / recipe.Time));
    }

    /// <param name="portions">The number of portions if the step is chosen, otherwise 0.</param>
    private static string NameOf(int value, int portions) => value switch
    {
        not AsManyAsPossible => $"×{value}",
        _ when portions > 0 => $"Max ×{NumberUtils.ToShortScale(portions)}",
        _ => "Max",
    };

    private void Refresh()
    {
        if (InMiddle is not { } recipe)
        {
            _startButton.Interactable = false;
            return;
        }

        var portions = PortionsOf(recipe);
        _amount.Show([.. _settings.ProductionSliderValues.Select((value, step) => NameOf(value, step == _amount.Step ? portions : 0))]);
        _recipe.Show(recipe.CostOf(portions), CollectionUtils.ToAmounts(recipe.ProductsOf(portions)), (int)Math.Ceiling(recipe.Time * portions));
    }

    private void Start()
    {
        if (InMiddle is { } recipe) Chosen?.Invoke(recipe, PortionsOf(recipe));
    }
}
