/*
 * Lets the player choose who settles on one planet, with a card for each kind of people. Open
 * remembers the planet and fills the cards, and later signals about levels and resources fill them
 * again. Choosing a card leads to Found, which takes the price, asks for the town by signal and
 * closes the window. Meanwhile each update may start one of two lessons through Explain.
 */
namespace Quenvell.UI;

/// <summary>Offers all civilizations for a planet, sorted by the level that the player needs. Each has its price and its conditions.</summary>
public sealed class CivilizationsConfigurationWindowController : SceneComponent, IOpenedBy<CivilizationConfigurationWindowSignal>
{
    [Content] private readonly ItemList _container = null!;
    [Content] private readonly ScrollView _cards = null!;

    [Service] private readonly CivilizationManager _civilizations = null!;
    [Service] private readonly CivilizationsSO _kinds = null!;
    [Service] private readonly CivilizationConditions _conditions = null!;
    [Service] private readonly PlanetMediator _planets = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly TutorialManager _tutorials = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private PlanetData? _planet;

    public void Open(CivilizationConfigurationWindowSignal signal)
    {
        _planet = _planets.GetDataFromSave(signal.PlanetUID);
        Refresh();
        _cards.NormalizedPosition = 0;
    }

    protected override void Enabled()
    {
        // Both signals can change which rows count as met, so the cards are built anew.
        _signalBus.Subscribe<LevelUpSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
    }

    /// <summary>The second lesson begins when the first one is over.</summary>
    protected override void Updated()
    {
        // Asked on each update, because the second lesson waits for the first to end and for a
        // card that can be chosen. While a lesson runs, nothing is fired.
        if (!_tutorials.IsTutorialStarted) Explain();
    }

    /// <summary>The conditions can only be explained while they are visible.</summary>
    protected override void Disabled() => _signalBus.Fire(new StopTutorialSignal { TutorialType = TutorialTypeEnum.CivilizationConfigurationTutorial });

    private void Refresh()
    {
        // Signals can arrive while no planet is known, and then there is nothing to draw.
        if (_planet is not { } planet) return;
        // Explain relies on this order: the first row is the people with the lowest level.
        _container.Show<ChoiceCard, KeyValuePair<CivilizationTypeEnum, CivilizationSO>>(
            [.. _kinds.Civilizations.OrderBy(static kind => kind.Value.Level)], (card, kind) => Show(card, kind.Key, kind.Value, planet));
    }

    private void Show(ChoiceCard card, CivilizationTypeEnum type, CivilizationSO kind, PlanetData planet)
    {
        // The conditions are put in a list because they are read twice, for the rows and for
        // IsAllowed.
        var (price, conditions) = (kind.CivilizationElementDataArray[0].ResourcesUpgrade, _conditions.Find(kind, planet).ToList());
        var portrait = card.Object.Get<PlanetPortrait>()!;
        portrait.Show(planet);
        portrait.Settlement = type;
        card.Show(kind.Name, kind.CivilizationDescription, new Dictionary<ResourceTypeEnum, double>(), price);
        // Costs become rows like the other conditions and stand before them.
        card.Object.Find<ItemList>("Conditions").Show<Condition, CivilizationCondition>([.. price.Select(Describe), .. conditions], static (row, condition) =>
        {
            row.Show(condition.Description, condition.IsMet);
            row.Object.Find<Label>("Title").Text = condition.Title;
        });
        card.Object.Find("RequiredLevel")!.Active = kind.IsLevelCondition;
        card.Object.Find<Label>("Level").Text = $"{kind.Level}";
        card.SetState(GoalStateEnum.Ready);
        // Only the conditions of the people count here, not the cost rows. The price is checked by
        // TryPay in Found.
        card.IsAllowed = conditions.TrueForAll(static condition => condition.IsMet);
        card.Chosen = () => Found(planet, type, price);
    }

    private CivilizationCondition Describe(KeyValuePair<ResourceTypeEnum, int> cost) => new(
        ResourceTexts.NameOf(cost.Key), $"You need {cost.Value} to create this civilization", _wallet.CheckIfPlayerHasRequiredResource(cost.Key, cost.Value));

    private void Found(PlanetData planet, CivilizationTypeEnum type, Dictionary<ResourceTypeEnum, int> price)
    {
        // The order matters: a planet that already has a town ends the test before TryPay can take
        // anything. If the payment fails, no town is asked for, but the window closes all the
        // same.
        if (_civilizations.GetDataFromSave(planet.UID) is null && _wallet.TryPay(price))
            _signalBus.Fire(new CreateCivilizationSignal { UID = planet.UID, ParentUID = planet.ParentUID, CivilizationType = type });
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.CivilizationConfiguration));
    }

    /// <summary>
    /// The first lesson explains the conditions. The second one explains how to settle a people, as soon as the first card allows that. It is for players who
    /// haven't settled anybody yet.
    /// </summary>
    private void Explain()
    {
        // The second lesson is considered only once the first is done, so a single call starts one
        // lesson at most.
        if (!_tutorials.IsTutorialDone(TutorialTypeEnum.CivilizationConfigurationTutorial))
        {
            _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.CivilizationConfigurationTutorial));
        }
        else if (!_tutorials.IsTutorialDone(TutorialTypeEnum.CivilizationConfigurationBuildTutorial) && _civilizations.GetDataFromSave().Count == 0
            && _container.Rows.First().Find<Button>("Button").Interactable)
        {
            _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.CivilizationConfigurationBuildTutorial));
        }
    }
}
