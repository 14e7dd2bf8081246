namespace Quenvell.UI;

/// <summary>Offers all peoples for a planet, sorted by the level that the player needs. Each has its price and its conditions.</summary>
public sealed class CivilizationsConfigurationWindowController : WidgetComponent, IOpenedBy<CivilizationConfigurationWindowSignal>
{
    [Content] private readonly ItemList _container = null!;
    [Content] private readonly ScrollView _cards = null!;

    [Service] private readonly CivilizationManager _civilizations = null!;
    [Service] private readonly CivilizationsSO _kinds = null!;
    [Service] private readonly UnmetPeoples _unmet = null!;
    [Service] private readonly GuestErrands _guests = null!;
    [Service] private readonly PlanetMediator _planets = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly SpareResources _spare = null!;
    [Service] private readonly TutorialManager _tutorials = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private PlanetData? _planet;
    private KeyValuePair<CivilizationTypeEnum, CivilizationSO>[] _offers = [];

    /// <summary>The card that the player sees first, and at which lessons point.</summary>
    private Widget _inSight = null!;

    public void Open(CivilizationConfigurationWindowSignal signal)
    {
        _planet = _planets.GetDataFromSave(signal.PlanetUID);
        Refresh();
    }

    /// <summary>The cards have their places only now, so that the most important one can be scrolled into view.</summary>
    protected override void Enabled()
    {
        _signalBus.Subscribe<LevelUpSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<MachineFinishedSignal>(Refresh, WhileEnabled);
        Widget.RebuildNow();
        var guest = _unmet.FindFirstInSight(_planet!, _guests.IsForKnown(_planet!));
        _inSight = (Widget)_container.Rows.ElementAt(Math.Max(0, Array.FindIndex(_offers, offer => offer.Value == guest)));
        _cards.ScrollTo(_inSight, glides: false);
        foreach (var card in _container.Rows) card.Get<SettlerCard>()!.IsExplained = card == _inSight;
    }

    /// <summary>The second lesson begins when the first one is over.</summary>
    protected override void Updated()
    {
        if (!_tutorials.IsTutorialStarted) Explain();
    }

    /// <summary>The conditions can only be explained while they are visible.</summary>
    protected override void Disabled() => _signalBus.Fire(new StopTutorialSignal { TutorialType = TutorialTypeEnum.CivilizationConfigurationTutorial });

    private void Refresh()
    {
        if (_planet is not { } planet) return;
        var wanted = _unmet.FindWanted(planet);
        _offers = [.. _kinds.Civilizations.OrderBy(static kind => kind.Value.Level)];
        _container.Show<SettlerCard, KeyValuePair<CivilizationTypeEnum, CivilizationSO>>(_offers, (card, kind) =>
        {
            var isMet = _civilizations.GetDataFromSave().Exists(people => people.CivilizationType == kind.Key);
            var saved = _spare.TellSaved(UnmetPeoples.PriceOf(kind.Value), MissionTypeEnum.CreateCivilization);
            var loss = saved.Length > 0 ? saved : _unmet.TellLoss(kind.Value, planet);
            card.Show(kind.Key, kind.Value, planet, kind.Value == wanted && saved.Length == 0 ? $"\"{_unmet.WantedBy}\"" : null, loss);
            var choice = card.Object.Get<ChoiceCard>()!;
            var isPaid = _wallet.CheckIfPlayerHasRequiredResources(UnmetPeoples.PriceOf(kind.Value));
            choice.ActionText = loss.Length > 0 && isPaid ? "Settle anyway" : isMet ? "Settle again" : "Settle";
            choice.IsAdvised = !isMet && loss.Length == 0 && (wanted is null || kind.Value == wanted);
            choice.Chosen = () => Found(planet, kind.Key, UnmetPeoples.PriceOf(kind.Value));
        });
    }

    private void Found(PlanetData planet, CivilizationTypeEnum kind, Dictionary<ResourceTypeEnum, int> price)
    {
        if (_civilizations.GetDataFromSave(planet.UID) is null && _wallet.TryPay(price))
            _signalBus.Fire(new CreateCivilizationSignal { UID = planet.UID, ParentUID = planet.ParentUID, CivilizationType = kind });
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.CivilizationConfiguration));
    }

    /// <summary>The first lesson explains the conditions. The second one explains how to settle a people, as soon as the card in sight allows that.</summary>
    private void Explain()
    {
        if (!_tutorials.IsTutorialDone(TutorialTypeEnum.CivilizationConfigurationTutorial))
        {
            _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.CivilizationConfigurationTutorial));
        }
        else if (!_tutorials.IsTutorialDone(TutorialTypeEnum.CivilizationConfigurationBuildTutorial) && _inSight.Find<Button>("Button").Interactable)
        {
            _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.CivilizationConfigurationBuildTutorial));
        }
    }
}
