namespace Quenvell.UI;

/// <summary>Offers all kinds of civilizations for a planet, the humblest first, each with its price and what it wants of its home.</summary>
public sealed class CivilizationsConfigurationWindowController : SceneComponent, IOpenedBy<CivilizationConfigurationWindowSignal>
{
    [Content] private readonly ItemList _container = null!;
    [Content] private readonly ScrollView _cards = null!;

    private CivilizationManager _civilizations = null!;
    private CivilizationsSO _kinds = null!;
    private CivilizationConditions _conditions = null!;
    private PlanetMediator _planets = null!;
    private ResourcesMediator _resources = null!;
    private TutorialManager _tutorials = null!;
    private SignalBus _signalBus = null!;
    private PlanetData? _planet;

    private IEnumerable<KeyValuePair<CivilizationTypeEnum, CivilizationSO>> Kinds => _kinds.Civilizations.OrderBy(static kind => kind.Value.Level);

    public void Init(
        CivilizationManager civilizations, CivilizationsSO kinds, CivilizationConditions conditions, PlanetMediator planets, ResourcesMediator resources,
        TutorialManager tutorials, SignalBus signalBus)
    {
        (_civilizations, _kinds, _conditions, _planets) = (civilizations, kinds, conditions, planets);
        (_resources, _tutorials, _signalBus) = (resources, tutorials, signalBus);
    }

    public void Open(CivilizationConfigurationWindowSignal signal)
    {
        _planet = _planets.GetDataFromSave(signal.PlanetUID);
        Refresh();
    }

    /// <summary>By now the cards have their places, and whoever is new stands in the picture.</summary>
    protected override void Enabled()
    {
        _signalBus.Subscribe<LevelUpSignal>(Refresh, WhileEnabled);
        ((Widget)Object).RebuildNow();
        _cards.NormalizedPosition = 0;
        if (FindNewcomer() is { } card) _cards.ScrollTo(card, glides: false);
    }

    /// <summary>One lesson begins when the other one is over.</summary>
    protected override void Updated()
    {
        if (!_tutorials.IsTutorialStarted) Explain();
    }

    /// <summary>The first who could move in now and lives nowhere yet.</summary>
    private Widget? FindNewcomer() => Kinds.Zip(_container.Rows)
        .Where(offer => offer.Second.Find<Button>("Button").Interactable && !IsMet(offer.First.Key))
        .Select(static offer => (Widget)offer.Second).FirstOrDefault();

    private bool IsMet(CivilizationTypeEnum kind) => _civilizations.GetDataFromSave().Exists(people => people.CivilizationType == kind);

    private void Refresh()
    {
        if (_planet is not { } planet) return;
        _container.Show<ChoiceCard, KeyValuePair<CivilizationTypeEnum, CivilizationSO>>([.. Kinds], (card, kind) =>
        {
            var (level, wishes) = (kind.Value.CivilizationElementDataArray[0], _conditions.Find(kind.Value, planet).ToList());
            var portrait = card.Object.Get<PlanetPortrait>()!;
            (portrait.Planet, portrait.Settlement) = (planet.StructureType, kind.Key);
            card.Show(kind.Value.Name, kind.Value.CivilizationDescription, CollectionUtils.ToAmounts(level.ResourcesProduction), level.ResourcesUpgrade);
            card.Object.Find<ItemList>("Conditions").Show<Condition, CivilizationCondition>(wishes, static (row, wish) =>
            {
                row.Show(wish.Description.Replace(" | ", "\n", StringComparison.Ordinal), wish.IsMet);
                var title = row.Object.Find<Label>("Title");
                (title.Text, title.Colour) = (wish.Title, wish.IsMet ? Palette.Muted : Palette.Text);
                row.Object.Find("Text")!.Active = !wish.IsMet; // What is as it should be needs no numbers.
            });
            card.SetState(GoalStateEnum.Ready);
            card.ActionText = IsMet(kind.Key) ? "Settle again" : "Settle";
            card.IsAllowed = wishes.TrueForAll(static wish => wish.IsMet);
            card.Chosen = () => Found(planet, kind.Key, level.ResourcesUpgrade);
        });
    }

    private void Found(PlanetData planet, CivilizationTypeEnum kind, Dictionary<ResourceTypeEnum, int> price)
    {
        if (_civilizations.GetDataFromSave(planet.UID) is null && _resources.TryPay(price))
            _signalBus.Fire(new CreateCivilizationSignal { UID = planet.UID, ParentUID = planet.ParentUID, CivilizationType = kind });
        _signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.CivilizationConfiguration });
    }

    /// <summary>First what they want, then, as soon as the first of them can really be settled, how.</summary>
    private void Explain()
    {
        if (!_tutorials.IsTutorialDone(TutorialTypeEnum.CivilizationConfigurationTutorial))
        {
            _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.CivilizationConfigurationTutorial));
        }
        else if (!_tutorials.IsTutorialDone(TutorialTypeEnum.CivilizationConfigurationBuildTutorial)
            && _container.Rows.First().Find<Button>("Button").Interactable)
        {
            _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.CivilizationConfigurationBuildTutorial));
        }
    }
}
