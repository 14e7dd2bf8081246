namespace Quenvell.UI;

/// <summary>Shows how far a town has grown and what it asks for. The town itself is visible beside that and reacts to deliveries.</summary>
public sealed class CivilizationDetailsWindowController : SceneComponent, IOpenedBy<CivilizationDetailsWindowSignal>
{
    /// <summary>Seconds until a delivery has arrived in the town.</summary>
    private const float SecondsOfFlight = 0.9f;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly ClaimAll _deliverAllButton = null!;
    [Content] private readonly NextTownButton _nextTownButton = null!;
    [Content] private readonly OtherTowns _otherTowns = null!;
    [Content] private readonly TownPortrait _town = null!;
    [Content] private readonly TownSpeech _speech = null!;
    [Content] private readonly Widget _square = null!;
    [Content] private readonly TownProgress _progress = null!;
    [Content] private readonly ScrollView _tasks = null!;
    [Content] private readonly ItemList _rows = null!;

    [Service] private readonly CivilizationManager _civilizations = null!;
    [Service] private readonly TownWishes _wishes = null!;
    [Service] private readonly GoodDeliveries _deliveries = null!;
    [Service] private readonly WishRivals _rivals = null!;
    [Service] private readonly NextWork _work = null!;
    [Service] private readonly PlanetManager _planets = null!;
    [Service] private readonly TownStages _stages = null!;
    [Service] private readonly TownSpectacle _spectacle = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private CivilizationData? _civilization;
    private ResourceTypeEnum _sought;
    private int[] _order = [];

    /// <summary>The order of the wishes stays the same while the window is open.</summary>
    public void Open(CivilizationDetailsWindowSignal signal)
    {
        _civilization = _civilizations.GetDataFromSave(signal.UID);
        if (_civilization is not { } civilization) return;
        _town.People = civilization;
        _town.Planet = _planets.GetDataFromSave(civilization.UID);
        _sought = _work.Find()?.Place.Lack ?? ResourceTypeEnum.None;
        _order = _deliveries.Sort(civilization, _sought);
    }

    protected override void Created() => _deliverAllButton.Claims = FindDeliveries;

    protected override void Enabled()
    {
        _signalBus.Subscribe<RequiredCivilizationTaskSignal>(OnDelivered, WhileEnabled);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, WhileEnabled);
        Refresh();
        ShowStage();
        if (_rows.Rows.FirstOrDefault() is Widget first) _tasks.ScrollTo(first, glides: false);
        if (_civilization is { } town && _rivals.TakeComplaint(town) is { Length: > 0 } complaint) _speech.Say(complaint);
        _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.CivilizationDetailsTutorial));
    }

    protected override void Disabled()
    {
        if (_civilization is { } town) _wishes.Leave(town);
    }

    private List<int> FindEasy() => _deliveries.FindIn(_civilization!, _order);

    /// <summary>Grants the wishes that the button has promised, and only to that town, even if the player opens another one meanwhile.</summary>
    private IEnumerable<Action> FindDeliveries()
    {
        var receiver = _civilization;
        foreach (var index in FindEasy())
        {
            if (_civilization != receiver) yield break;
            if (!TownWishes.IsGranted(receiver!, index)) yield return _rows.Rows.ElementAt(Array.IndexOf(_order, index)).Get<TaskRow>()!.Claim;
        }
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.CivilizationBasicTask) return;
        Refresh();
        ShowStage();
    }

    /// <summary>The delivery flies to the town, which then grows and answers.</summary>
    private void OnDelivered(RequiredCivilizationTaskSignal signal)
    {
        if (_civilization?.UID != signal.UID || _wishes.Get(_civilization, signal.Index) is not { } wish) return;
        _signalBus.Fire(new UIFXPlayRewardSignal
        {
            Resources = [wish.DeliveryResourceType],
            EmitterRect = _rows.Rows.ElementAt(Array.IndexOf(_order, signal.Index)).Find<Widget>("ClaimButton"),
            Receiver = _square,
        });
        _town.Celebrate(SecondsOfFlight);
        if (_stages.HasRisen(_civilization))
        {
            _waits.Start(() => _stages.HasRing(_civilization) ? ShowRing(_civilization) : ShowNewStage(_civilization));
            _order = [.. _order, .. Enumerable.Range(0, _wishes.GetAll(_civilization).Count()).Except(_order)];
        }
        else
        {
            _speech.Say(_rivals.TellPreferred(_civilization) is { Length: > 0 } words ? words : wish.Thanks, after: SecondsOfFlight);
            _waits.Start(ShowArrival);
        }

        Refresh();
    }

    private async Task ShowArrival()
    {
        await _waits.Seconds(SecondsOfFlight, WhileEnabled);
        ShowStage();
        _signalBus.PlaySound(AudioClipTypeEnum.BuildSphere);
    }

    private async Task ShowNewStage(CivilizationData town)
    {
        _speech.Say(FindWords(town), after: SecondsOfFlight + TownSpeech.SecondsOfPride, isNews: true);
        await _waits.Seconds(SecondsOfFlight, WhileEnabled);
        ShowStage();
        _progress.Flash();
        _speech.ShowRisen(_stages.StageOf(town).Name);
        _signalBus.PlaySound(AudioClipTypeEnum.CollectRewards);
        _signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.Confetti, EmitterRect = _square });
        ShowGift(town);
    }

    /// <summary>A city or a metropolis gets a ring around its planet. The window closes meanwhile, so that the player sees it, and then opens again.</summary>
    private async Task ShowRing(CivilizationData town)
    {
        _speech.Stop();
        await _waits.Seconds(SecondsOfFlight, WhileEnabled);
        ShowStage();
        await _waits.Until(() => !_deliverAllButton.IsClaiming, WhileEnabled);
        await _spectacle.WatchFromWindow(town);
        ShowGift(town);
        _speech.Say(FindWords(town), isNews: true);
    }

    /// <summary>Returns what the people say about the stage that their town has reached.</summary>
    private string FindWords(CivilizationData town)
    {
        var stage = _stages.StageOf(town);
        return stage.WordsAfter(_civilizations.GetDataFromSave().Count(other => other != town && TownStages.DeliveriesTo(other) >= stage.Deliveries));
    }

    private void ShowGift(CivilizationData town) =>
        _signalBus.Fire(new UIFXPlayRewardSignal { Resources = _stages.GiftOf(town).Keys, EmitterRect = _square });

    private void Refresh()
    {
        if (_civilization is not { } civilization) return;
        _title.Text = StringUtils.ToReadableFormatWithSpaces($"{civilization.CivilizationType}") + " Evolution";
        _rows.Show<RequiredCivilizationTaskPrefabController, int>(
            _order, (row, index) => row.Show(civilization, _wishes.Get(civilization, index)!, index, _sought));
        var wishes = FindEasy().Count;
        var isAll = wishes == _order.Count(index => !TownWishes.IsGranted(civilization, index));
        _deliverAllButton.Object.Find<Label>("Text").Text = isAll ? "Deliver all" : $"Deliver {wishes}";
        _deliverAllButton.Show(wishes);
        _nextTownButton.Show(civilization);
        _otherTowns.Show(civilization);
    }

    private void ShowStage()
    {
        if (_civilization is null || _civilizations.GetLevel(_civilization) is not { } level) return;
        var reason = level.PlanOf(_civilizations.IndexOf(_civilization)) is { Length: > 0 } plan ? $". They came to {plan}." : "";
        _note.Text = _town.Planet is { } planet ? $"A {_stages.StageOf(_civilization).Name.ToLowerInvariant()} on {_planets.GetFullName(planet)}{reason}" : "";
        _progress.Show(_civilization);
    }
}
