namespace Quenvell.UI;

/// <summary>
/// Calls the ending when the last quest is over, and again after the last loose end. Who closes the game in between finds it on the quest button the next
/// time. Afterwards the guide has the last word, and then the player sees what is left for him.
/// </summary>
public sealed class EndingCall : SceneComponent
{
    /// <summary>Until then he sees what he got for the last loose end.</summary>
    private const float SecondsToArrive = 4;

    /// <summary>It follows what he has closed, once he has seen where his rewards flew from there, and before he begins anything else.</summary>
    private const float SecondsInPeace = 2.5f;

    private GameManager _game = null!;
    private PlayerFreedom _freedom = null!;
    private PlayerHolds _holds = null!;
    private ConversationInput _conversation = null!;
    private Limelight _limelight = null!;
    private CameraModel _camera = null!;
    private Waits _waits = null!;
    private SignalBus _signalBus = null!;

    public void Init(
        GameManager game, PlayerFreedom freedom, PlayerHolds holds, ConversationInput conversation, Limelight limelight, CameraModel camera,
        Waits waits, SignalBus signalBus)
    {
        (_game, _freedom, _holds, _conversation) = (game, freedom, holds, conversation);
        (_limelight, _camera, _waits, _signalBus) = (limelight, camera, waits, signalBus);
    }

    protected override void Created()
    {
        _signalBus.Subscribe<QuestFinishSignal>(OnQuestFinish, Object.Lifetime);
        _signalBus.Subscribe<LooseEndsTiedSignal>(OnLooseEndsTied, Object.Lifetime);
        _signalBus.Subscribe<GameStatementSignal>(OnStatement, Object.Lifetime);
    }

    private void OnQuestFinish(QuestFinishSignal signal)
    {
        if (signal.QuestType != QuestTypeEnum.quest_primordial_civilization) return;
        _game.SetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsEndingDue, true);
        _signalBus.Fire<CloseAllWindowsSignal>();
        Show();
    }

    /// <summary>Once more, with all that has come since, as soon as he has seen what he got for it.</summary>
    private void OnLooseEndsTied()
    {
        _game.SetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsEndingDue, true);
        _waits.Start(ComeBack);
    }

    private async Task ComeBack()
    {
        await _waits.Seconds(SecondsToArrive, Object.Lifetime);
        do
        {
            await _waits.Until(IsInPeace, Object.Lifetime);
            await _waits.Seconds(SecondsInPeace, Object.Lifetime);
        }
        while (!IsInPeace());

        if (_game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsEndingDue)) Show(); // Unless he has asked for it himself meanwhile.
    }

    /// <summary>What he is celebrated for comes first: it would be old news after the last words.</summary>
    private bool IsInPeace() => IsFree() && _limelight.IsFree;

    /// <summary>Whoever is taken somewhere gets there first, and whoever looks at the epochs or a chart comes back.</summary>
    private bool IsFree() =>
        _freedom.SeesWorld && !_holds.IsHeld(PlayerHoldEnum.Input | PlayerHoldEnum.Pointer) && _camera.InvokeFlightGoal() is null;

    private void Show() => _signalBus.Fire(new GameStatementSignal { WindowType = WindowTypeEnum.GameStatementWindow, State = true });

    private void OnStatement(GameStatementSignal signal)
    {
        if (!signal.State) _waits.Start(HearMuon);
    }

    /// <summary>What has come meanwhile, such as a new level, waits until he has spoken.</summary>
    private async Task HearMuon()
    {
        var words = Object.Lifetime.Part();
        _limelight.Take(words);
        await _waits.Until(() => !Object.Active, words); // He would stand aside for the window.
        _signalBus.Fire(new DialogueSignal { DialogueType = DialogueTypeEnum.StoryEndDialogue, BlockInput = false });
        await _waits.Until(() => !_conversation.IsTalking, words);
        words.End();
        if (IsFree()) _signalBus.Fire(new QuestWindowSignal { WindowType = WindowTypeEnum.QuestWindow, State = true });
    }
}
