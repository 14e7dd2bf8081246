namespace Quenvell.Tests;

public sealed class DialogueTest : IDisposable
{
    private const DialogueTypeEnum Linear = DialogueTypeEnum.UpgradeCosmicStringDialogue;
    private const DialogueTypeEnum Other = DialogueTypeEnum.EntropyIntroductionDialogue;

    private readonly ShownInterface _interface = new();

    private PlayedGame Game => _interface.Game;

    private SceneObject Window => Game.Scene(SceneTypeEnum.UI).Find("WindowRoot")!;

    private string Line => Window.Find<Label>("MonologueLabel").Text;

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void A_press_completes_a_line_and_the_next_one_goes_on_until_all_is_said()
    {
        var ends = ListenToEnds();
        Ask(Linear);
        Assert.True(Game.Get<GameInputModel>().IsBlocked);
        Assert.StartsWith("Look", Line, StringComparison.Ordinal);
        Assert.Contains("<color=#FFF0>", Line, StringComparison.Ordinal);

        PressPanel();
        Assert.Equal("Look at it go! A string carries whatever the graviton catches.", Line);
        PressPanel();
        Assert.Equal("Look at it go! A string carries whatever the graviton catches.", Line); // Too soon after the last press.
        Game.Play(0.4);
        PressPanel();
        Game.Play(2);
        Assert.Equal("Want more? Upgrade the graviton, not the string.", Line);
        Assert.Empty(ends);

        PressPanel();
        Assert.Single(ends);
        Assert.False(Window.Active);
        Assert.False(Game.Get<GameInputModel>().IsBlocked);
    }

    [Fact]
    public void A_dialogue_that_was_already_held_ends_at_once_without_its_window()
    {
        Ask(Linear);
        SayAll();
        _interface.Restart();
        var ends = ListenToEnds();
        Ask(Linear);
        Assert.Single(ends);
        Assert.False(Window.Active);

        Game.Fire(new DialogueSignal { DialogueType = Other, IsSave = false });
        Assert.True(Window.Active);
        Game.Fire(new DialogueSaveSignal([Other]));
        Game.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation, BlockInput = true });
        Assert.False(Game.Get<GameInputModel>().IsBlocked);
        Ask(Other);
        Assert.False(Window.Active);
    }

    [Fact]
    public void The_next_dialogue_may_be_asked_for_as_soon_as_one_ends()
    {
        const string second = "Now for whole atoms! Careful, they hit back.";
        var ends = ListenToEnds(() => Game.Get<SignalBus>().Fire(new DialogueSignal { DialogueType = DialogueTypeEnum.FirstAtomTutorialDialogue }));
        Ask(DialogueTypeEnum.FirstTimeOnAtomLayer);
        Game.PlayUntil(() =>
        {
            if (Line == second) return true;
            if (!Line.Contains('<', StringComparison.Ordinal) && ends.Count == 0) PressPanel();
            return false;
        });
        Assert.Single(ends);
        Assert.True(Window.Active);
        Assert.True(Game.Get<GameInputModel>().IsBlocked);
    }

    [Fact]
    public void A_question_waits_for_one_of_its_answers()
    {
        var answers = Game.Listen<UICharacterConversationReturnSignal>();
        _interface.Signal(new UICharacterConversationSignal
        {
            ModifyConversationState = ModifyConversationStateEnum.PushOptionSelect,
            ConversationSelectOptionLabel = "Who picked them?",
            ConversationSelectOptionContents = ["Somebody", "Nobody"],
        });
        PressPanel();
        Assert.Empty(answers);
        _interface.Press((Widget)Window.Find<ItemList>("Options").Rows.ElementAt(1));
        Assert.Equal(1, Assert.Single(answers).ConversationOptionSelected);
    }

    [Fact]
    public void Beside_a_window_the_guide_covers_none_of_it()
    {
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        Ask(Linear);
        Game.Play(1);
        var window = (Widget)Game.FindWindow(WindowTypeEnum.UpgradesWindow).Object;
        Assert.InRange(Window.Find<Widget>("Bubble").ScreenBox.Y, window.ScreenBox.Bottom - 1, Game.Get<Stage>().Screen.Y);
    }

    [Fact]
    public void The_guide_has_a_voice_unless_it_is_muted_on_this_machine()
    {
        var voices = new List<string>();
        using var heard = new ShownInterface(new TestBindings(bind => bind.Given<IAudioDevice>(new Recorder(voices))));
        heard.Signal(new DialogueSignal { DialogueType = Linear });
        var window = heard.Game.Scene(SceneTypeEnum.UI).Find("WindowRoot")!;
        Assert.Single(voices);

        heard.Press(window.Find<Button>("MuteButton"));
        heard.Restart();
        heard.Signal(new DialogueSignal { DialogueType = Linear });
        Assert.Single(voices);

        heard.Press(heard.Game.Scene(SceneTypeEnum.UI).Find("WindowRoot")!.Find<Button>("MuteButton"));
        for (var i = 0; i < 20; i++)
        {
            heard.Signal(new UICharacterConversationSignal
            {
                ModifyConversationState = ModifyConversationStateEnum.PushMonologue,
                ConversationMessagesToEnqueue = ["."],
            });
        }

        Assert.Equal(10, voices[^20..^10].Distinct().Count());
        Assert.NotEqual(voices[^11], voices[^10]);
    }

    [Fact]
    public void Every_dialogue_is_written_and_fits_its_bubble()
    {
        var dialogues = Game.Get<DialoguesSO>().Dialogues;
        Assert.Equal(Enum.GetValues<DialogueTypeEnum>().Where(static type => type != DialogueTypeEnum.None).Order(), dialogues.Keys.Order());
        foreach (var (type, dialogue) in dialogues)
        {
            Assert.True(dialogue.DialogueNodes.Count > 0, $"{type} is empty.");
            Assert.All(dialogue.DialogueNodes, node => Assert.True(node.Sentence.Length is > 0 and <= 100, $"'{node.Sentence}' does not fit."));
        }
    }

    private List<UICharacterConversationSignal> ListenToEnds(Action? atFirst = null)
    {
        var ends = new List<UICharacterConversationSignal>();
        Game.Get<SignalBus>().Subscribe<UICharacterConversationSignal>(signal =>
        {
            if (signal.ModifyConversationState != ModifyConversationStateEnum.EndConversation) return;
            ends.Add(signal);
            if (ends.Count == 1) atFirst?.Invoke();
        });
        return ends;
    }

    private void Ask(DialogueTypeEnum type)
    {
        Game.Fire(new DialogueSignal { DialogueType = type });
        Game.Tick(20);
    }

    private void PressPanel() => _interface.Press(Window.Find<Button>("BackgroundPanel"));

    /// <summary>Presses until the dialogue ends.</summary>
    private void SayAll() => Game.PlayUntil(() =>
    {
        if (Window.Active) PressPanel();
        return !Window.Active;
    });

    /// <summary>Records the voice of the guide.</summary>
    private sealed class Recorder(List<string> voices) : IAudioDevice
    {
        private readonly SilentAudioDevice _silence = new();

        public IAudioVoice Play(string file, bool isLoop, AudioLevels levels)
        {
            if (file.Contains("GuideVoice", StringComparison.Ordinal)) voices.Add(file);
            return _silence.Play(file, isLoop, levels);
        }
    }
}
