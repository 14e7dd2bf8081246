namespace Quenvell.UI;

/// <summary>How far a civilization has come, and what it asks for. Its town stands beside that, and answers to what it gets.</summary>
public sealed class CivilizationDetailsWindowController : SceneComponent, IOpenedBy<CivilizationDetailsWindowSignal>
{
    /// <summary>Until what the player gives has arrived in the town.</summary>
    private const float SecondsOfFlight = 0.9f;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Widget _town = null!;
    [Content] private readonly Widget _square = null!;
    [Content] private readonly SpeechBubble _thanks = null!;
    [Content] private readonly Label _stage = null!;
    [Content] private readonly Flash _flash = null!;
    [Content] private readonly Label _next = null!;
    [Content] private readonly Milestones _kardashev = null!;
    [Content] private readonly ItemList _stageNames = null!;
    [Content] private readonly ScrollView _tasks = null!;
    [Content] private readonly ItemList _rows = null!;

    private CivilizationManager _civilizations = null!;
    private PlanetMediator _planets = null!;
    private TownStages _stages = null!;
    private Waits _waits = null!;
    private Styles _styles = null!;
    private SignalBus _signalBus = null!;
    private CivilizationData? _civilization;
    private int[] _order = [];

    private TownPortrait Portrait => _town.Get<TownPortrait>()!;

    public void Init(
        CivilizationManager civilizations, PlanetMediator planets, TownStages stages, Waits waits, Styles styles, SignalBus signalBus) =>
        (_civilizations, _planets, _stages, _waits, _styles, _signalBus) = (civilizations, planets, stages, waits, styles, signalBus);

    /// <summary>What the player can spare comes first, above all for what he lacks himself, and what they have had last. It stays so while he looks.</summary>
    public void Open(CivilizationDetailsWindowSignal signal)
    {
        _civilization = _civilizations.GetDataFromSave(signal.UID);
        if (_civilization is not { } civilization || _civilizations.GetLevel(civilization) is not { } level) return;
        (Portrait.People, Portrait.Planet, _thanks.Object.Active) = (civilization, _planets.GetDataFromSave(civilization.UID), false);
        _order =
            [.. Enumerable.Range(0, level.CivilizationBasicTasksSO.Count).OrderBy(index =>
                CivilizationManager.IsDelivered(civilization, index) ? 2 : _civilizations.CanSpare(level.CivilizationBasicTasksSO[index]) ? 0 : 1)
                .ThenByDescending(index => _civilizations.PaysWhatIsMissing(level.CivilizationBasicTasksSO[index]))];
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<RequiredCivilizationTaskSignal>(OnDelivered, WhileEnabled);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, WhileEnabled);
        Refresh();
        ShowStage();
        if (_rows.Rows.FirstOrDefault() is Widget first) _tasks.ScrollTo(first, glides: false);
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id == CompletedActionTypeEnum.CivilizationBasicTask) Refresh();
    }

    /// <summary>What he gives flies to the town, which grows and says thanks.</summary>
    private void OnDelivered(RequiredCivilizationTaskSignal signal)
    {
        if (_civilization?.UID != signal.UID || _civilizations.GetLevel(_civilization)?.CivilizationBasicTasksSO[signal.Index] is not { } task) return;
        _signalBus.Fire(new UIFXPlayRewardSignal
        {
            Resources = [task.DeliveryResourceType],
            EmitterRect = _rows.Rows.ElementAt(Array.IndexOf(_order, signal.Index)).Find<Widget>("ClaimButton"),
            Receiver = _square,
        });
        Portrait.Celebrate(SecondsOfFlight);
        _thanks.Object.Active = false;
        _waits.Start(() => _stages.HasRisen(_civilization)
            ? Answer(_stages.StageOf(_civilization).WordsOf(_civilizations.GetDataFromSave().IndexOf(_civilization)), hasRisen: true)
            : Answer(_civilizations.WordsFor(_civilization, task, signal.Index).Thanks, hasRisen: false));
        Refresh();
    }

    /// <summary>A town that has become more than it was says that first.</summary>
    private async Task Answer(string words, bool hasRisen)
    {
        await _waits.Seconds(SecondsOfFlight, WhileEnabled);
        ShowStage();
        _thanks.Show(words, isPlayer: false);
        _thanks.Object.Active = true;
        _signalBus.Fire(new AudioPlayerSignal { AudioClipType = hasRisen ? AudioClipTypeEnum.CollectRewards : AudioClipTypeEnum.BuildSphere });
        if (!hasRisen) return;
        _flash.Play();
        _signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.Confetti, EmitterRect = _square });
    }

    private void Refresh()
    {
        if (_civilization is not { } civilization || _civilizations.GetLevel(civilization) is not { } level) return;
        _title.Text = StringUtils.ToReadableFormatWithSpaces($"{civilization.CivilizationType}") + " Evolution";
        _rows.Show<RequiredCivilizationTaskPrefabController, (CivilizationBasicTaskSO Task, int Index)>(
            [.. _order.Select(index => (level.CivilizationBasicTasksSO[index], index))], (row, asked) => row.Show(civilization, asked.Task, asked.Index));
    }

    private void ShowStage()
    {
        if (_civilization is null) return;
        var reached = _stages.Find(TownStages.DeliveriesTo(_civilization));
        (_kardashev.Count, _kardashev.Reached) = (_stages.Count, reached);
        _stageNames.Show<Label, int>([.. Enumerable.Range(0, _stages.Count)], (name, stage) =>
        {
            name.Text = _stages[stage].Name;
            _styles.Apply(name, stage == (int)reached ? "step.label.chosen" : "step.label");
        });
        _stage.Text = _stages[(int)reached].Name;
        _next.Text = _stages.TellNext(_civilization);
    }
}
