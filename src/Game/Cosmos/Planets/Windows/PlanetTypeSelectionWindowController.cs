namespace Quenvell.UI;

/// <summary>
/// Offers the planet types for a free orbit. The type to which a sign has led the player comes first and is marked, then the types for which a people waits.
/// Types that the player can build now are green. Each card shows the size with which the design begins.
/// </summary>
public sealed class PlanetTypeSelectionWindowController : SceneComponent, IOpenedBy<PlanetTypeSelectWindowSignal>
{
    [Content] private readonly Label _note = null!;
    [Content] private readonly ItemList _container = null!;
    [Content] private readonly ScrollView _cards = null!;

    [Service] private readonly PlanetsSO _planets = null!;
    [Service] private readonly PlanetMediator _places = null!;
    [Service] private readonly PlanetPrices _prices = null!;
    [Service] private readonly PlanetSources _sources = null!;
    [Service] private readonly SizeAdvice _sizes = null!;
    [Service] private readonly ShortSupply _supply = null!;
    [Service] private readonly HomelessPeoples _peoples = null!;
    [Service] private readonly UnmetPeoples _unmet = null!;
    [Service] private readonly GuidedWay _way = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly FirstPlanet _first = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    public void Open(PlanetTypeSelectWindowSignal signal)
    {
        var slot = _places.GetDataFromSave(signal.UID);
        var homes = slot is null ? [] : _peoples.FindHomes(slot);
        var guests = slot is null ? [] : _peoples.FindGuests(slot);
        _note.Text = TellAim(homes.Count, guests.Count);
        var own = slot is null ? 0 : _places.OwnOfNext(slot);
        var isGift = _first.IsFree;
        var lacks = isGift ? [] : _supply.Find();
        KeyValuePair<StructureTypeEnum, PlanetSO>[] kinds =
        [
            .. _planets.Planets.OrderByDescending(type => IsMarked(type.Value)).ThenBy(type => !homes.ContainsKey(type.Key))
                .ThenBy(type => TellUse(type.Value, lacks).Length == 0),
        ];
        _container.Show<ChoiceCard, KeyValuePair<StructureTypeEnum, PlanetSO>>(kinds, (card, kind) =>
        {
            var (type, planet) = kind;
            var size = planet.PlanetElementData[_sizes.Find(slot, type)];
            var price = _sources.FindEasiest(size, lacks);
            var portrait = card.Object.Get<PlanetPortrait>()!;
            (portrait.Planet, portrait.Own) = (type, own);
            card.IsPaidLater = true;
            card.Show(
                planet.PlanetTitle, planet.PlanetDescription, CollectionUtils.ToAmounts(size.ResourcesProduction), isGift ? [] : price);
            card.Object.Find<Label>("Group").Text = CivilizationConditions.TellGroup(planet.PlanetGroupType);
            card.Object.Find<Label>("Cycle").Text = $"Every {TimeUtils.ToLength(planet.ProductionTime)}";
            card.Object.Find<Label>("Terms").Text = isGift ? "This one is free"
                : TellLack(_prices.GetLayers(size).Where(layer => layer != price)) is { Length: > 0 } lack ? lack
                : !homes.ContainsKey(type) && guests.GetValueOrDefault(type) is { } guest && homes.ContainsValue(guest) ? $"{guest.Name} would live here"
                : TellUse(planet, lacks);
            card.Object.Get<WantedCard>()!.Show(homes.GetValueOrDefault(type)?.Name);
            var isMarked = IsMarked(planet);
            var isWanted = isMarked || (_unmet.WantedBy.Length > 0 && homes.ContainsKey(type));
            card.Object.Find<Widget>("NextStep").Active = isMarked;
            card.SetState(GoalStateEnum.Ready);
            card.IsAdvised = isGift || _sources.CanPay(size);
            card.Chosen = () => Choose(signal.UID, type, isWanted);
        });
        _cards.NormalizedPosition = 0;
    }

    /// <summary>Says which planets help the mission that asks for towns.</summary>
    /// <param name="homes">Number of planets for which a people waits.</param>
    /// <param name="guests">Number of planets where a new people would live, even if it has another place.</param>
    private string TellAim(int homes, int guests) => (_unmet.WantedBy, homes, guests) switch
    {
        ({ Length: > 0 } mission, > 0, _) => $"For \"{mission}\", build {(homes == 1 ? "the" : "a")} golden one",
        ({ Length: > 0 } mission, 0, > 0) => $"For \"{mission}\", the next peoples have planets already",
        _ => "What should circle here?",
    };

    /// <summary>Says who needs a product of the planet that the player is short of. Empty if they have enough of everything.</summary>
    private static string TellUse(PlanetSO planet, Dictionary<ResourceTypeEnum, string> lacks) =>
        planet.PlanetElementData[0].ResourcesProduction.Keys.Select(lacks.GetValueOrDefault).FirstOrDefault(static use => use is not null) is { } use
            ? $"<color=Gold>{use}</color>"
            : "";

    private bool IsMarked(PlanetSO planet) => _way.Goal?.Whose == planet.PlanetTitle;

    /// <summary>
    /// Lists what the player lacks for other layers than the one whose price is shown, as in "You must also own 60 silicon and 80 oxygen". Empty if they lack
    /// nothing.
    /// </summary>
    private string TellLack(IEnumerable<Dictionary<ResourceTypeEnum, int>> layers)
    {
        var lacks = layers.SelectMany(static layer => layer)
            .Where(cost => !_wallet.CheckIfPlayerHasRequiredResource(cost.Key, cost.Value))
            .GroupBy(static cost => cost.Key, static cost => cost.Value)
            .Select(static cost => ResourceTexts.Tell(cost.Key, cost.Max())).ToList();
        return lacks.Count == 0 ? "" : $"You must also own {string.Join(" and ", lacks.Take(2))}{(lacks.Count > 2 ? " and more" : "")}";
    }

    private void Choose(string uid, StructureTypeEnum type, bool isWanted)
    {
        _signalBus.Fire(new PlanetConfigurationWindowSignal { UID = uid, PlanetType = type, IsWanted = isWanted });
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.PlanetTypeSelectionWindow));
    }
}
