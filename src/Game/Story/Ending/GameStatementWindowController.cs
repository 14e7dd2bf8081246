namespace Quenvell.UI;

/// <summary>
/// Says the last words when the last quest is over, and again after the last loose end, before the system where the player's peoples live. The game
/// goes on behind that, and afterwards with the player. Who closes it in between sees it again the next time.
/// </summary>
public sealed class GameStatementWindowController : SceneComponent
{
    /// <summary>Until then the absence has been told.</summary>
    private const float SecondsToArrive = 4;

    /// <summary>It follows what he has closed, before he begins anything else.</summary>
    private const float SecondsInPeace = 0.5f;

    private const float SecondsToAppear = 0.6f;
    private const float SecondsBetweenParts = 0.35f;
    private const float SecondsToRead = 3.6f;

    private const PlayerHoldEnum Held = PlayerHoldEnum.Hud | PlayerHoldEnum.Billboards | PlayerHoldEnum.Labels | PlayerHoldEnum.Joystick
        | PlayerHoldEnum.Damage | PlayerHoldEnum.Storage;

    [Content] private readonly SceneObject _home = null!;
    [Content] private readonly Widget _shade = null!;
    [Content] private readonly Widget _words = null!;
    [Content] private readonly Label _title = null!;
    [Content] private readonly ItemList _numbers = null!;
    [Content] private readonly ItemList _tally = null!;
    [Content] private readonly Button _button = null!;

    private EntropySO _entropy = null!;
    private UniverseTally _universe = null!;
    private UnmetPeoples _unmet = null!;
    private GameManager _game = null!;
    private WindowsModel _windows = null!;
    private MusicPlayer _music = null!;
    private PlayerHolds _holds = null!;
    private ConversationInput _conversation = null!;
    private Limelight _limelight = null!;
    private Tweens _tweens = null!;
    private Waits _waits = null!;
    private SignalBus _signalBus = null!;

    public void Init(
        EntropySO entropy, UniverseTally universe, UnmetPeoples unmet, GameManager game, WindowsModel windows, MusicPlayer music, PlayerHolds holds,
        ConversationInput conversation, Limelight limelight, Tweens tweens, Waits waits, SignalBus signalBus)
    {
        (_entropy, _universe, _unmet, _game, _windows, _music) = (entropy, universe, unmet, game, windows, music);
        (_holds, _conversation, _limelight, _tweens, _waits, _signalBus) = (holds, conversation, limelight, tweens, waits, signalBus);
    }

    protected override void Created()
    {
        _signalBus.Subscribe<QuestFinishSignal>(OnQuestFinish, Object.Lifetime);
        _signalBus.Subscribe<LooseEndsTiedSignal>(OnLooseEndsTied, Object.Lifetime);
        _button.Clicked += () =>
        {
            _button.Active = false;
            _game.SetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsEndingDue, false);
            _signalBus.Fire<TransitionFadeoutStartSignal>();
        };
        if (_game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsEndingDue)) _waits.Start(ComeBack);
    }

    protected override void Enabled()
    {
        foreach (var page in _words.Children) page.Active = false;
        _button.Active = _home.Active = _shade.Active = false;
        _signalBus.Subscribe<TransitionSignalTriggerSignal>(OnCovered, WhileEnabled);
        _signalBus.Fire<TransitionFadeoutStartSignal>();
    }

    protected override void Disabled() => _music.ReturnToLayer();

    /// <summary>Behind the cover the picture comes, and goes again.</summary>
    private void OnCovered()
    {
        if (_home.Active)
        {
            Show(false);
            _waits.Start(HearMuon);
            return;
        }

        _home.Active = _shade.Active = true;
        _title.Text = _unmet.FindStrangers().Any() ? "Somebody is home" : "Everybody is home";
        _holds.Take(this, Held, WhileEnabled);
        _signalBus.Fire<AudioBackgroundIntroSignal>();
        _numbers.Show<SceneObject, VantorNumberSO>(_entropy.Numbers, static (tile, number) =>
        {
            tile.Find<Label>("Value").Text = number.Value;
            tile.Find<Label>("Name").Text = number.Name;
        });
        _tally.Show<SceneObject, (string Sign, string Text)>(_universe.Tell(), static (tile, made) =>
        {
            tile.Find<Image>("Icon").Sprite = new NamedSprite(made.Sign);
            tile.Find<Label>("Text").Text = made.Text;
        });
        _waits.Start(Speak);
    }

    /// <summary>What has come meanwhile, such as a new level, waits until he has spoken.</summary>
    private async Task HearMuon()
    {
        var words = Object.Lifetime.Part();
        _limelight.Take(words);
        _signalBus.Fire(new DialogueSignal { DialogueType = DialogueTypeEnum.StoryEndDialogue, BlockInput = false });
        await _waits.Until(() => !_conversation.IsTalking, words);
        words.End();
    }

    private async Task ComeBack()
    {
        await _waits.Seconds(SecondsToArrive, Object.Lifetime);
        do
        {
            await _waits.Until(IsFree, Object.Lifetime);
            await _waits.Seconds(SecondsInPeace, Object.Lifetime);
        }
        while (!IsFree());

        Show(true);
    }

    private bool IsFree() => !_windows.CoversWorld && !_holds.IsHeld(PlayerHoldEnum.Input | PlayerHoldEnum.Pointer);

    /// <summary>One page after another. The last one stays, with the way back.</summary>
    private async Task Speak()
    {
        var last = _words.Children[^1];
        foreach (var page in _words.Children.Cast<Widget>())
        {
            await _waits.Seconds(SecondsToAppear, WhileEnabled);
            (page.Active, page.Alpha) = (true, 1);
            List<Widget> parts = [.. page.Children.SelectMany(static part => part is RowLayout row ? row.Children : [part]).Cast<Widget>()];
            foreach (var part in parts) part.Alpha = 0;
            foreach (var part in parts)
            {
                _signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.MemoryGameCellReveal });
                Fade(part, 0, 1);
                await _waits.Seconds(part is Label ? SecondsToRead / 2 : SecondsBetweenParts, WhileEnabled);
            }

            if (page == last) break;
            await _waits.Seconds(SecondsToRead / 2, WhileEnabled);
            Fade(page, 1, 0);
        }

        // Nobody presses the last words away before they are said.
        _button.Active = true;
    }

    private void Fade(Widget part, float from, float to) => _tweens.Value(from, to, SecondsToAppear, alpha => part.Alpha = alpha, WhileEnabled);

    private void OnQuestFinish(QuestFinishSignal signal)
    {
        if (signal.QuestType != QuestTypeEnum.quest_primordial_civilization) return;
        _game.SetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsEndingDue, true);
        _signalBus.Fire<CloseAllWindowsSignal>();
        Show(true);
    }

    /// <summary>Once more, with all that has come since, as soon as he has seen what he got for it.</summary>
    private void OnLooseEndsTied()
    {
        _game.SetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsEndingDue, true);
        _waits.Start(ComeBack);
    }

    private void Show(bool isShown) => _signalBus.Fire(new GameStatementSignal { WindowType = WindowTypeEnum.GameStatementWindow, State = isShown });
}
