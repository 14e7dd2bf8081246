namespace Quenvell.UI;

/// <summary>
/// Opens the ending after the last quest, and again after the last loose end. If the player leaves the game before that, the quest button offers the ending
/// next time. After the ending the guide has the last word.
/// </summary>
public sealed class EndingCall : SceneComponent
{
    /// <summary>Time to see the reward for the last loose end.</summary>
    private const float SecondsToArrive = 4;

    /// <summary>How long the player must be undisturbed before the ending opens. In this time they see where the rewards from a closed window go.</summary>
    private const float SecondsInPeace = 2.5f;

    [Service] private readonly GameManager _game = null!;
    [Service] private readonly PlayerFreedom _freedom = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly ConversationInput _conversation = null!;
    [Service] private readonly Limelight _limelight = null!;
    [Service] private readonly CameraModel _camera = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly SignalBus _signalBus = null!;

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

    /// <summary>Shows the ending again, with everything that was built since, once the player has seen their reward.</summary>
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

        if (_game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsEndingDue)) Show(); // The player may have opened the ending already.
    }

    /// <summary>Whether the player is free and nothing is being celebrated. A celebration after the ending would be old news.</summary>
    private bool IsInPeace() => IsFree() && _limelight.IsFree;

    /// <summary>False while the player is being flown somewhere, or looks at the epochs or a chart.</summary>
    private bool IsFree() =>
        _freedom.SeesWorld && !_holds.IsHeld(PlayerHoldEnum.Input | PlayerHoldEnum.Pointer) && _camera.InvokeFlightGoal() is null;

    private void Show() => _signalBus.Fire<GameStatementSignal>();

    private void OnStatement(GameStatementSignal signal)
    {
        if (!signal.State) _waits.Start(HearMuon);
    }

    /// <summary>Lets the guide speak. Celebrations, such as for a new level, wait until the guide has finished.</summary>
    private async Task HearMuon()
    {
        var words = Object.Lifetime.Part();
        _limelight.Take(words);
        await _waits.Until(() => !Object.Active, words); // The guide would step aside for the window.
        _signalBus.Fire(new DialogueSignal { DialogueType = DialogueTypeEnum.StoryEndDialogue, BlockInput = false });
        await _waits.Until(() => !_conversation.IsTalking, words);
        words.End();
    }
}
