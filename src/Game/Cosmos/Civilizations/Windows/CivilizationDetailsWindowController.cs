namespace Quenvell.UI;

/// <summary>Shows how far a town has grown and what it asks for. The town itself is visible beside that and reacts to deliveries.</summary>
public sealed class CivilizationDetailsWindowController : SceneComponent, IOpenedBy<CivilizationDetailsWindowSignal>
{
    /// <summary>Seconds until a delivery has arrived in the town.</summary>
    private const float SecondsOfFlight = 0.9f;

    private const float SecondsOfPride = 2.6f;

    /// <summary>The words of thanks cover the town, so they disappear after this time.</summary>
    private const float SecondsOfThanks = 4;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly ClaimAll _deliverAllButton = null!;
    [Content] private readonly NextTownButton _nextTownButton = null!;
    [Content] private readonly OtherTowns _otherTowns = null!;
    [Content] private readonly Widget _town = null!;
    [Content] private readonly Widget _square = null!;
    [Content] private readonly SpeechBubble _thanks = null!;
    [Content] private readonly Flash _flash = null!;
    [Content] private readonly Label _period = null!;
    [Content] private readonly Amounts _gifts = null!;
    [Content] private readonly Label _next = null!;
    [Content] private readonly Label _gain = null!;
    [Content] private readonly Label _risen = null!;
    [Content] private readonly Milestones _kardashev = null!;
    [Content] private readonly ItemList _stageNames = null!;
    [Content] private readonly ScrollView _tasks = null!;
    [Content] private readonly ItemList _rows = null!;

    private CivilizationManager _civilizations = null!;
    private TownWishes _wishes = null!;
    private GoodDeliveries _deliveries = null!;
    private WishRivals _rivals = null!;
    private NextWork _work = null!;
    private PlanetManager _planets = null!;
    private TownStages _stages = null!;
    private TownSpectacle _spectacle = null!;
    private Waits _waits = null!;
    private Tweens _tweens = null!;
    private Styles _styles = null!;
    private SignalBus _signalBus = null!;
    private CivilizationData? _civilization;
    private ResourceTypeEnum _sought;
    private int[] _order = [];
    private int _answers;

    /// <summary>Whether the town has reached a new stage and hasn't finished speaking of it. Until then, other deliveries get no answer.</summary>
    private bool _isProud;

    private Lifetime _pride = new();

    private TownPortrait Portrait => _town.Get<TownPortrait>()!;

    public void Init(
        CivilizationManager civilizations, TownWishes wishes, GoodDeliveries deliveries, WishRivals rivals, NextWork work, PlanetManager planets,
        TownStages stages, TownSpectacle spectacle, Waits waits, Tweens tweens, Styles styles, SignalBus signalBus)
    {
        (_civilizations, _wishes, _deliveries, _rivals, _work, _planets, _stages) = (civilizations, wishes, deliveries, rivals, work, planets, stages);
        (_spectacle, _waits, _tweens, _styles, _signalBus) = (spectacle, waits, tweens, styles, signalBus);
    }

    /// <summary>
    /// Wishes that are worth granting come first, especially if they pay what the player needs. Granted wishes come last. The order stays the same while the
    /// window is open.
    /// </summary>
    public void Open(CivilizationDetailsWindowSignal signal)
    {
        _civilization = _civilizations.GetDataFromSave(signal.UID);
        if (_civilization is not { } civilization) return;
        Portrait.People = civilization;
        Portrait.Planet = _planets.GetDataFromSave(civilization.UID);
        _thanks.Object.Active = _risen.Active = _isProud = false;
        _sought = _work.Find()?.Place.Lack ?? ResourceTypeEnum.None;
        _order =
            [.. _wishes.GetAll(civilization).Index().OrderBy(asked => RankOf(asked.Index, asked.Item))
                .ThenByDescending(asked => asked.Item.RewardType == _sought).ThenByDescending(asked => _wishes.PaysWhatIsMissing(asked.Item))
                .Select(static asked => asked.Index)];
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
        if (_civilization is { } town && _rivals.TakeComplaint(town) is { Length: > 0 } complaint) _waits.Start(() => Say(complaint, ++_answers));
        _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.CivilizationDetailsTutorial));
    }

    /// <summary>Returns the sort key of a wish.</summary>
    private int RankOf(int index, CivilizationBasicTaskSO order)
    {
        if (TownWishes.IsGranted(_civilization!, index)) return 3;
        if (_deliveries.IsGood(_civilization!, index, _sought)) return 0;
        return _wishes.CanSpare(order) ? 1 : 2;
    }

    private List<int> FindGood() => _deliveries.FindIn(_civilization!, _order, _sought);

    /// <summary>Grants the wishes that the button has promised, and only to that town, even if the player opens another one meanwhile.</summary>
    private IEnumerable<Action> FindDeliveries()
    {
        var receiver = _civilization;
        foreach (var index in FindGood())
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

    /// <summary>The delivery flies to the town, which then grows and says thanks.</summary>
    private void OnDelivered(RequiredCivilizationTaskSignal signal)
    {
        if (_civilization?.UID != signal.UID || _wishes.Get(_civilization, signal.Index) is not { } task) return;
        _signalBus.Fire(new UIFXPlayRewardSignal
        {
            Resources = [task.DeliveryResourceType],
            EmitterRect = _rows.Rows.ElementAt(Array.IndexOf(_order, signal.Index)).Find<Widget>("ClaimButton"),
            Receiver = _square,
        });
        Portrait.Celebrate(SecondsOfFlight);
        _waits.Start(() => _stages.HasRisen(_civilization)
            ? Answer(_stages.StageOf(_civilization).WordsOf(_civilizations.GetDataFromSave().IndexOf(_civilization)), hasRisen: true)
            : Answer(_rivals.TellPreferred(_civilization) is { Length: > 0 } words ? words : task.Thanks, hasRisen: false));
        if (_stages.HasRisen(_civilization)) _order = [.. _order, .. Enumerable.Range(0, _wishes.GetAll(_civilization).Count()).Except(_order)];
        Refresh();
    }

    /// <summary>If the town has reached a new stage, the player sees it for a moment before the people speak.</summary>
    private async Task Answer(string words, bool hasRisen)
    {
        _isProud |= hasRisen;
        var answer = hasRisen || !_isProud ? ++_answers : 0;
        if (answer > 0) _thanks.Object.Active = false;
        await _waits.Seconds(SecondsOfFlight, WhileEnabled);
        ShowStage();
        if (hasRisen && _stages.HasRing(_civilization!))
        {
            await _waits.Until(() => !_deliverAllButton.IsClaiming, WhileEnabled);
            await _spectacle.Watch(_civilization!);
            _signalBus.Fire(new UIFXPlayRewardSignal { Resources = _stages.GiftOf(_civilization!).Keys, EmitterRect = _square });
            _isProud = true; // The window has opened again in the meantime.
            await Say(words, ++_answers);
            return;
        }

        _signalBus.PlaySound(hasRisen ? AudioClipTypeEnum.CollectRewards : AudioClipTypeEnum.BuildSphere);
        if (hasRisen)
        {
            _flash.Play();
            ShowRisen();
            _signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.Confetti, EmitterRect = _square });
            _signalBus.Fire(new UIFXPlayRewardSignal { Resources = _stages.GiftOf(_civilization!).Keys, EmitterRect = _square });
            await _waits.Seconds(SecondsOfPride, WhileEnabled);
        }

        await Say(words, answer);
    }

    /// <summary>Shows the words above the town for a while, unless the town has something else to say since then.</summary>
    private async Task Say(string words, int answer)
    {
        if (answer != _answers) return;
        _thanks.Show(words, isPlayer: false);
        _thanks.Object.Active = true;
        await _waits.Seconds(SecondsOfThanks, WhileEnabled);
        if (answer == _answers) _thanks.Object.Active = _isProud = false;
    }

    private void Refresh()
    {
        if (_civilization is not { } civilization) return;
        _title.Text = StringUtils.ToReadableFormatWithSpaces($"{civilization.CivilizationType}") + " Evolution";
        _rows.Show<RequiredCivilizationTaskPrefabController, int>(
            _order, (row, index) => row.Show(civilization, _wishes.Get(civilization, index)!, index, _sought));
        var wishes = FindGood().Count;
        var isAll = wishes == _order.Count(index => !TownWishes.IsGranted(civilization, index));
        _deliverAllButton.Object.Find<Label>("Text").Text = isAll ? "Deliver all" : $"Deliver {wishes}";
        _deliverAllButton.Show(wishes);
        _nextTownButton.Show(civilization);
        _otherTowns.Show(civilization);
    }

    private void ShowStage()
    {
        if (_civilization is null || _civilizations.GetLevel(_civilization) is null) return;
        var reached = _stages.Find(TownStages.DeliveriesTo(_civilization));
        _note.Text = Portrait.Planet is { } planet ? $"A {_stages.StageOf(_civilization).Name.ToLowerInvariant()} on {_planets.GetFullName(planet)}" : "";
        _risen.Text = _stages.StageOf(_civilization).Name;
        _kardashev.Count = _stages.Count;
        _kardashev.Reached = reached;
        _stageNames.Show<Label, int>([.. Enumerable.Range(0, _stages.Count)], (name, stage) =>
        {
            name.Text = _stages[stage].Name;
            _styles.Apply(name, stage == (int)reached ? "step.label.chosen" : "step.label");
        });
        var next = _stages.FindNext(_civilization, 0);
        _next.Text = _stages.TellNext(_civilization, next is null ? 0 : _wishes.SecondsTo(_civilization, next));
        _gain.Text = _stages.TellGain(_civilization);
        var cycle = _civilizations.GetCycles().First(cycle => cycle.UID == _civilization.UID);
        _gifts.Show(CollectionUtils.ToAmounts(cycle.Yield), "+");
        _period.Text = $"Every {TimeUtils.ToLength(cycle.Seconds)}";
    }

    /// <summary>Shows the name of the town's new stage above it for a while.</summary>
    private void ShowRisen()
    {
        _pride.End(); // The town may have grown by two stages at once.
        _pride = WhileEnabled.Part();
        _risen.Active = true;
        _tweens.Value(0.3f, 1, 0.5, size => _risen.Scale = new Vector3(size), _pride).Eased(Ease.BackOut);
        _tweens.Value(1, 0, 0.5, alpha => _risen.Alpha = alpha, _pride).After(SecondsOfPride).WhenDone(() => _risen.Active = false);
    }
}
