namespace Quenvell.UI;

/// <summary>
/// Offers the planet types for a free orbit. The type to which a sign has led the player comes first and is marked, then the home of a people for which they
/// have made something, then the other types for which a people waits. Types that the player can't build yet come last, unless a mission wants one of them.
/// Each card shows the size with which the design begins.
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

    private int _inSight;

    public void Open(PlanetTypeSelectWindowSignal signal)
    {
        var slot = _places.GetDataFromSave(signal.UID);
        var homes = slot is null ? [] : _peoples.FindHomes(slot);
        var guests = slot is null ? [] : _peoples.FindGuests(slot);
        var isForMission = homes.Count > 0 && _unmet.WantedBy.Length > 0 && _peoples.AreAllHomeless;
        _note.Text = isForMission ? $"For \"{_unmet.WantedBy}\", build {(homes.Count == 1 ? "the" : "a")} golden one" : "What should circle here?";
        var own = slot is null ? 0 : _places.OwnOfNext(slot);
        var isGift = _first.IsFree;
        var lacks = _supply.Find();
        var sizes = _planets.Planets.ToDictionary(static type => type.Key, type => type.Value.PlanetElementData[_sizes.Find(slot, type.Key, lacks)]);
        KeyValuePair<StructureTypeEnum, PlanetSO>[] kinds =
        [
            .. _planets.Planets.OrderByDescending(type => IsMarked(type.Value))
                .ThenBy(type => homes.GetValueOrDefault(type.Key) is not { } settlers || !_unmet.IsMadeFor(settlers))
                .ThenBy(type => !(isForMission && homes.ContainsKey(type.Key)))
                .ThenBy(type => !isGift && !_sources.CanPay(sizes[type.Key]))
                .ThenBy(type => !homes.ContainsKey(type.Key))
                .ThenBy(type => TellUse(type.Value, sizes[type.Key], lacks).Length == 0)
                .ThenBy(type => guests.GetValueOrDefault(type.Key) is not { } guest || _peoples.HasPlanet(guest)),
        ];
        _container.Show<ChoiceCard, KeyValuePair<StructureTypeEnum, PlanetSO>>(kinds, (card, kind) =>
        {
            var (type, planet) = kind;
            var size = sizes[type];
            var price = _sources.FindEasiest(size, lacks);
            var isMarked = IsMarked(planet);
            var isWanted = isMarked || (isForMission && homes.ContainsKey(type));
            var saved = isGift || isWanted ? "" : _sources.TellSaved(price);
            var portrait = card.Object.Get<PlanetPortrait>()!;
            (portrait.Planet, portrait.Own) = (type, own);
            card.IsPaidLater = true;
            card.Show(
                planet.PlanetTitle, planet.PlanetDescription, CollectionUtils.ToAmounts(size.ResourcesProduction), isGift ? [] : price);
            card.Object.Find<Label>("Group").Text = CivilizationConditions.TellGroup(planet.PlanetGroupType);
            card.Object.Find<Label>("Cycle").Text = $"Every {TimeUtils.ToLength(planet.ProductionTime)}";
            card.Object.Find<Label>("BuildTime").Text = TimeUtils.ToLength(size.BuildTime);
            var guest = homes.ContainsKey(type) ? "" : TellGuest(guests.GetValueOrDefault(type));
            card.Object.Find<Label>("Terms").Text = isGift
                ? string.Join("<br>", ((string[])["This one is free", TellUse(planet, size, lacks)]).Where(static text => text.Length > 0))
                : TellTerms(_prices.GetLayers(size).Where(layer => layer != price), saved.Length > 0 ? saved : TellUse(planet, size, lacks), guest);
            card.Object.Get<WantedCard>()!.Show(homes.GetValueOrDefault(type)?.Name);
            card.Object.Find<Widget>("NextStep").Active = isMarked;
            card.SetState(GoalStateEnum.Ready);
            card.IsAdvised = isGift || (_sources.CanPay(size) && saved.Length == 0);
            card.Chosen = () => Choose(signal.UID, type, isWanted);
        });
        _inSight = Math.Max(0, Array.FindIndex(kinds, kind => kind.Key == signal.Left));
    }

    /// <summary>The cards have their places only now.</summary>
    protected override void Enabled()
    {
        ((Widget)Object).RebuildNow();
        _cards.ScrollTo((Widget)_container.Rows.ElementAt(_inSight), glides: false);
    }

    /// <summary>
    /// Says who needs a product of the planet that the player is short of. Empty if they have enough of everything, or sooner without the planet.
    /// </summary>
    private string TellUse(PlanetSO planet, PlanetElementData size, Dictionary<ResourceTypeEnum, string> lacks)
    {
        foreach (var product in size.ResourcesProduction.Keys)
            if (lacks.TryGetValue(product, out var use) && _sources.PaysBack(planet, size, product)) return $"<color=Gold>{use}</color>";

        return "";
    }

    /// <summary>Says which people would live on the planet. The text is golden if they have no other planet yet.</summary>
    private string TellGuest(CivilizationSO? guest) =>
        guest is null ? ""
        : _peoples.HasPlanet(guest) ? $"Home for {guest.Name}"
        : $"<color=Gold>Home for {guest.Name}</color>";

    private bool IsMarked(PlanetSO planet) => _way.Goal?.Whose == planet.PlanetTitle;

    /// <summary>
    /// Says what the player lacks for other layers than the one whose price is shown, as in "You must also own 60 silicon and 80 oxygen". If they lack at most
    /// one thing, there is room to say who would live on the planet. If they lack nothing, also says what speaks for or against the planet.
    /// </summary>
    private string TellTerms(IEnumerable<Dictionary<ResourceTypeEnum, int>> layers, string use, string guest)
    {
        var lacks = layers.SelectMany(static layer => layer)
            .Where(cost => !_wallet.CheckIfPlayerHasRequiredResource(cost.Key, cost.Value))
            .GroupBy(static cost => cost.Key, static cost => cost.Value)
            .Select(static cost => ResourceTexts.Tell(cost.Key, cost.Max())).ToList();
        if (lacks.Count > 1) return $"You must also own {lacks[0]} and {lacks[1]}{(lacks.Count > 2 ? " and more" : "")}";
        var first = lacks.Count == 1 ? $"You must also own {lacks[0]}" : use;
        return first + (first.Length > 0 && guest.Length > 0 ? "<br>" : "") + guest;
    }

    private void Choose(string uid, StructureTypeEnum type, bool isWanted)
    {
        _signalBus.Fire(new PlanetConfigurationWindowSignal { UID = uid, PlanetType = type, IsWanted = isWanted });
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.PlanetTypeSelectionWindow));
    }
}
