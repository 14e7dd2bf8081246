namespace Quenvell.UI;

/// <summary>Lets the player choose a recipe and the number of portions.</summary>
public sealed class Workbench : SceneComponent
{
    private const int AsManyAsPossible = 0;

    /// <summary>Work can't be cancelled, so it never takes longer than this, even if the player could pay for more.</summary>
    private const double LongestWork = 12 * TimeUtils.SecondsInHour;

    [Content] private readonly Carousel _cards = null!;
    [Content] private readonly Widget _nothing = null!;
    [Content] private readonly StepSlider _amount = null!;
    [Content] private readonly Recipe _recipe = null!;
    [Content] private readonly Label _advice = null!;
    [Content] private readonly Button _startButton = null!;
    [Content] private readonly Widget _startStep = null!;

    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly Savings _savings = null!;
    [Service] private readonly ProductPurpose _purpose = null!;
    [Service] private readonly WayToPlace _way = null!;
    [Service] private readonly NextWork _work = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly ProductionSliderValuesSO _settings = null!;

    private int[] _steps = [];
    private IReadOnlyList<BlueprintSO> _recipes = [];
    private ResourceTypeEnum _wanted;
    private int _needed;
    private int _neededInAll;

    /// <summary>Called with the recipe and the number of portions when the player presses the button.</summary>
    public Action<BlueprintSO, int>? Chosen { get; set; }

    /// <summary>Index of the recipe in the middle.</summary>
    public int Focus => _cards.Focus;

    private BlueprintSO? InMiddle => _recipes.Count > 0 ? _recipes[Math.Clamp(_cards.Focus, 0, _recipes.Count - 1)] : null;

    /// <param name="first">Index of the recipe to begin with.</param>
    /// <param name="portions">The initial number of portions, if the player can pay for them.</param>
    /// <param name="wanted">
    /// The product that the player needs and how much of it, or 0 for any amount. If a recipe makes it, the list begins there, and the slider gets a step for
    /// this amount, and one that also covers the first wish of the people that it brings.
    /// </param>
    public void Show(IReadOnlyList<BlueprintSO> recipes, int first, int portions, (ResourceTypeEnum Resource, int Missing)? wanted = null)
    {
        _recipes = recipes;
        _wanted = wanted?.Resource ?? default;
        _needed = _neededInAll = 0;
        foreach (var (place, recipe) in recipes.Index())
        {
            if (recipe.MainProduct != wanted?.Resource) continue;
            (first, _needed) = (place, PortionsFor(wanted.Value.Missing));
            _neededInAll = Math.Max(_needed, PortionsFor(_purpose.CountForSettlers(recipe.MainProduct)));
            if (_needed > 0) portions = _needed;

            int PortionsFor(int missing) => (int)Math.Ceiling(missing / (double)recipe.Products[recipe.MainProduct]);
        }

        _steps =
        [
            .. _settings.ProductionSliderValues.Append(_needed).Append(_neededInAll).Distinct()
                .OrderBy(static step => step == AsManyAsPossible ? int.MaxValue : step),
        ];
        _nothing.Active = recipes.Count == 0;
        _recipe.Object.Active = _amount.Object.Active = !_nothing.Active;
        _cards.Get<ItemList>()!.Show<ResourceCell, BlueprintSO>(recipes, (card, recipe) =>
        {
            card.Show(recipe.DisplayName, recipe.MainProduct, "");
            card.Object.Find<Widget>("NextStep").Active = recipe.MainProduct == wanted?.Resource;
        });
        if (recipes.Count > 0)
        {
            var begin = recipes[Math.Max(0, first)];
            NameSteps(begin);
            _amount.Step = FindStep(portions, FindMost(begin));
        }

        _cards.ScrollTo(Math.Max(0, first), glides: false);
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

    private int PortionsOf(BlueprintSO recipe) => _steps[_amount.Step] is not AsManyAsPossible and var portions ? portions : Math.Max(1, FindMost(recipe));

    /// <summary>
    /// Returns the step for this number of portions, or the next lower one that the player can pay for. Chooses "Max" only if the player needs more than they
    /// can pay for, so that they don't start a night's work by accident. If they can't pay for any, the needed number shows how much they have to get first.
    /// </summary>
    private int FindStep(int portions, int most)
    {
        if (most == 0 && _needed > 0) return Array.IndexOf(_steps, _needed);
        if (most > 1 && most < _needed) return Array.IndexOf(_steps, AsManyAsPossible);
        return Math.Max(0, Array.FindLastIndex(_steps, step => step != AsManyAsPossible && step <= Math.Min(portions, most)));
    }

    private int FindMost(BlueprintSO recipe) => Math.Min(FindAffordable(recipe), int.CreateSaturating(LongestWork / recipe.Time));

    private int FindAffordable(BlueprintSO recipe) =>
        recipe.Requirements.Min(cost => int.CreateSaturating(_wallet.ReturnResourceValue(cost.Key) / cost.Value));

    /// <summary>Fades the steps that the player can't pay for. Only the wanted product is needed in a certain amount.</summary>
    private void NameSteps(BlueprintSO recipe)
    {
        var (most, affordable) = (FindMost(recipe), FindAffordable(recipe));
        _amount.Show([.. _steps.Select(NameOf)], place => Math.Max(1, _steps[place]) > affordable);

        string NameOf(int step)
        {
            if (step == AsManyAsPossible) return most > 1 ? $"Max {NumberUtils.ToShortScale(most)}" : "Max";
            if (recipe.MainProduct != _wanted) return $"×{step}";
            return step == _needed ? $"<color=Gold>×{step} needed" : step == _neededInAll ? $"<color=Gold>×{step} in all" : $"×{step}";
        }
    }

    private void Refresh()
    {
        if (InMiddle is not { } recipe)
        {
            _startButton.Interactable = _startStep.Active = false;
            return;
        }

        NameSteps(recipe);
        var portions = PortionsOf(recipe);
        _startStep.Active = recipe.MainProduct == _wanted && portions <= _needed;
        _recipe.Show(
            recipe.CostOf(portions),
            CollectionUtils.ToAmounts(recipe.ProductsOf(portions)),
            (int)Math.Ceiling(recipe.Time * portions));
        var saving = recipe.MainProduct == _wanted ? "" : TellSaving(recipe.CostOf(portions));
        _advice.Text = saving.Length > 0 ? saving : TellPurpose(recipe.MainProduct);
    }

    /// <summary>Repeats what the player was told when they set out for the product, or what the signpost says, since others may want it too.</summary>
    private string TellPurpose(ResourceTypeEnum product)
    {
        if (_way.TellReason(product) is { Length: > 0 } reason) return _purpose.AddSettlers(reason, product);
        return _work.Find() is ({ Kind: MissionTypeEnum.ResourceType, Mission: MissionIDTypeEnum.None, Guest: null, IsMeanwhile: false } errand, _)
            && errand.Resource == product && errand.Title.Length > 0
                ? errand.Title
                : string.Join(" · ", _purpose.Find(product));
    }

    /// <summary>
    /// Warns if the work would use up resources that a mission needs. Returns an empty text if the player has enough for both, or too little for the work
    /// anyway.
    /// </summary>
    private string TellSaving(Dictionary<ResourceTypeEnum, int> costs)
    {
        foreach (var (resource, cost) in costs)
        {
            var (owned, saved) = (_wallet.ReturnResourceValue(resource), _savings.Of(resource));
            if (saved > 0 && owned >= cost && owned - cost < saved)
                return $"You need {ResourceTexts.Tell(resource, saved)} yourself for a mission.";
        }

        return "";
    }

    private void Start()
    {
        if (InMiddle is { } recipe) Chosen?.Invoke(recipe, PortionsOf(recipe));
    }
}
