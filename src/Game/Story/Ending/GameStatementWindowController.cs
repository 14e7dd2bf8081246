namespace Quenvell.UI;

/// <summary>
/// Says the last words when the last quest is over: one after another, with the six numbers and what the player made of them. The game goes on.
/// </summary>
public sealed class GameStatementWindowController : SceneComponent
{
    private const float SecondsApart = 0.9f;
    private const float SecondsForNumber = 0.35f;
    private const float SecondsToAppear = 0.5f;

    [Content] private readonly Widget _home = null!;
    [Content] private readonly Widget _moments = null!;
    [Content] private readonly ItemList _numbers = null!;
    [Content] private readonly ItemList _tally = null!;
    [Content] private readonly Button _button = null!;

    private EntropySO _entropy = null!;
    private UniverseTally _universe = null!;
    private Tweens _tweens = null!;
    private SignalBus _signalBus = null!;

    public void Init(EntropySO entropy, UniverseTally universe, Tweens tweens, SignalBus signalBus) =>
        (_entropy, _universe, _tweens, _signalBus) = (entropy, universe, tweens, signalBus);

    protected override void Created()
    {
        _signalBus.Subscribe<QuestFinishSignal>(OnQuestFinish, Object.Lifetime);
        _button.Clicked += () => Show(false);
    }

    protected override void Enabled()
    {
        var portrait = _home.Get<PlanetPortrait>()!;
        (portrait.Planet, portrait.Settlement) = _universe.FindFirstHome();
        _numbers.Show<SceneObject, VantorNumberSO>(_entropy.Numbers, static (tile, number) =>
        {
            tile.Find<Label>("Value").Text = number.Value;
            tile.Find<Label>("Name").Text = number.Name;
        });
        _tally.Show<SceneObject, (string Sign, int Amount, string Name)>(_universe.Count(), static (tile, made) =>
        {
            tile.Find<Image>("Icon").Sprite = new NamedSprite(made.Sign);
            tile.Find<Label>("Text").Text = $"{made.Amount} {made.Name}{(made.Amount == 1 ? "" : "s")}";
        });

        var seconds = SecondsApart;
        foreach (var moment in _moments.Children)
        {
            foreach (var part in moment is RowLayout row ? row.Children : [moment])
            {
                Appear((Widget)part, seconds);
                seconds += SecondsForNumber;
            }

            seconds += SecondsApart;
        }

        // Nobody presses the last words away before they are said.
        _button.Active = false;
        _tweens.Sequence(WhileEnabled).Wait(seconds).Call(() => _button.Active = true);
    }

    private void Appear(Widget part, float after)
    {
        part.Alpha = 0;
        _tweens.Sequence(WhileEnabled).Wait(after)
            .Call(() => _signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.MemoryGameCellReveal }))
            .Append(_tweens.Value(0, 1, SecondsToAppear, alpha => part.Alpha = alpha, WhileEnabled));
    }

    private void OnQuestFinish(QuestFinishSignal signal)
    {
        if (signal.QuestType != QuestTypeEnum.quest_primordial_civilization) return;
        _signalBus.Fire<CloseAllWindowsSignal>();
        Show(true);
    }

    private void Show(bool isShown) => _signalBus.Fire(new GameStatementSignal { WindowType = WindowTypeEnum.GameStatementWindow, State = isShown });
}
