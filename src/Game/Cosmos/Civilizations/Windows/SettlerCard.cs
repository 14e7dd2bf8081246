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
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private (CivilizationSO Kind, PlanetData Planet, string Loss)? _offer;
    private SettlingStep? _step;
    private string _explanation = "";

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
    /// <param name="loss">What speaks against this people: what others would lose if it came, or that the player is saving its price. Otherwise empty.</param>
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
        (_offer, _explanation) = ((kind, planet, loss), "");
        var step = Advise();
        Object.Get<WantedCard>()!.Show(step.IsClosed ? null : wantedBy);
    }

    protected override void Created() => _goButton.Clicked += () =>
    {
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.CivilizationConfiguration));
        _step!.Go!();
    };

    /// <summary>The advice may contain a time, and the player's stock changes.</summary>
    protected override void Updated()
    {
        if (_time.IsLookDue()) Advise();
    }

    private SettlingStep Advise()
    {
        var (kind, planet, loss) = _offer!.Value;
        _step = _advice.Find(kind, planet);
        _hint.Text = ((string[])[_explanation, _step.Text, loss]).FirstOrDefault(static text => text.Length > 0, "");
        _goButton.Active = _step.Go is not null;
        _button.Active = _step.Go is null;
        return _step;
    }

    /// <summary>Explains a condition in full.</summary>
    private void Tell(CivilizationCondition wish) => _hint.Text = _explanation = $"{wish.Title}: {wish.Description}";
}
