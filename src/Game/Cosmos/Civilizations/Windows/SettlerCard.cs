namespace Quenvell.UI;

/// <summary>A card with a people that may settle on a planet: its conditions, what is missing, and what the player can do about that.</summary>
public sealed class SettlerCard : SceneComponent
{
    [Content] private readonly Label _terms = null!;
    [Content] private readonly ItemList _conditions = null!;
    [Content] private readonly CustomTutorialHighlight _allConditions = null!;
    [Content] private readonly Label _hint = null!;
    [Content] private readonly Button _button = null!;
    [Content] private readonly Button _goButton = null!;

    [Service] private readonly CivilizationMediator _civilizations = null!;
    [Service] private readonly CivilizationConditions _wishes = null!;
    [Service] private readonly SettlingAdvice _advice = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private SettlingStep? _step;

    /// <summary>Whether lessons point at this card.</summary>
    public bool IsExplained
    {
        set
        {
            _allConditions.UIType = value ? UITypeEnum.CivilizationConfigurationRequirementsButton : UITypeEnum.None;
            _button.Get<CustomTutorialHighlight>()!.UIType = value ? UITypeEnum.CivilizationConfigurationBuildButton : UITypeEnum.None;
        }
    }

    /// <param name="wantedBy">The mission that asks for this people, or null.</param>
    /// <param name="loss">What other peoples would lose if this one came, or empty.</param>
    public void Show(CivilizationTypeEnum type, CivilizationSO kind, PlanetData planet, string? wantedBy, string loss)
    {
        var (card, portrait) = (Object.Get<ChoiceCard>()!, Object.Get<PlanetPortrait>()!);
        portrait.Show(planet);
        portrait.Settlement = type;
        portrait.Growth = SettlementPainter.Landmark;
        var level = kind.CivilizationElementDataArray[0];
        var note = _civilizations.FindPlan(kind) is { Length: > 0 } plan ? $"This time they want to {plan}." : kind.CivilizationDescription;
        card.Show(kind.Name, note, CollectionUtils.ToAmounts(level.ResourcesProduction), level.ResourcesUpgrade);
        _terms.Text = $"Every {TimeUtils.ToLength(kind.ProductionTime)}";
        card.SetState(GoalStateEnum.Ready);
        var wishes = _wishes.Find(kind, planet).ToList();
        card.IsAllowed = wishes.TrueForAll(static wish => wish.IsMet);
        _conditions.Show<SettlerWish, CivilizationCondition>(wishes, (pill, wish) => pill.Show(wish, Tell));
        _step = _advice.Find(kind, planet);
        _hint.Text = _step.Text.Length > 0 ? _step.Text : loss;
        _goButton.Active = _step.Go is not null;
        _button.Active = _step.Go is null;
        Object.Get<WantedCard>()!.Show(wantedBy);
    }

    protected override void Created() => _goButton.Clicked += () =>
    {
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.CivilizationConfiguration));
        _step!.Go!();
    };

    /// <summary>Explains a condition in full.</summary>
    private void Tell(CivilizationCondition wish) => _hint.Text = $"{wish.Title}: {wish.Description}";
}
