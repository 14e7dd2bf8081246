namespace Quenvell.Tests;

public sealed class DialogueTest : IDisposable
{
    private const DialogueTypeEnum Linear = DialogueTypeEnum.UpgradeCosmicStringDialogue;
    private const DialogueTypeEnum Asking = DialogueTypeEnum.EntropyIntroductionDialogue;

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

        _interface.Type(Key.Space);
        Assert.Single(ends);
        Assert.False(Window.Active);
        Assert.False(Game.Get<GameInputModel>().IsBlocked);
    }

    [Fact]
    public void A_dialogue_that_does_not_hold_the_player_needs_no_press()
    {
        var ends = ListenToEnds();
        Game.Fire(new DialogueSignal { DialogueType = Linear, BlockInput = false });
        Game.Play(0.5);
        Assert.False(Game.Get<GameInputModel>().IsBlocked);
        Assert.Empty(Game.Get<CanvasPointer>().HitsAt(Game.Get<Stage>().Screen / 2));
        Assert.StartsWith("Look", Line, StringComparison.Ordinal);

        Game.PlayUntil(() => Line.StartsWith("Want", StringComparison.Ordinal));
        Assert.Empty(ends);
        Game.PlayUntil(() => !Window.Active);
        Assert.Single(ends);
    }

    [Fact]
    public void During_another_hold_a_press_anywhere_continues_the_dialogue()
    {
        Game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        Game.Fire(new DialogueSignal { DialogueType = Linear, BlockInput = false });
        Game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Buttons);
        Game.Tick(10);
        PressPanel();
        Assert.DoesNotContain("<color=#FFF0>", Line, StringComparison.Ordinal);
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

        Game.Fire(new DialogueSignal { DialogueType = Asking, IsSave = false });
        Assert.True(Window.Active);
        Game.Fire(new DialogueSaveSignal([Asking]));
        Game.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation, BlockInput = true });
        Assert.False(Game.Get<GameInputModel>().IsBlocked);
        Ask(Asking);
        Assert.False(Window.Active);
    }

    [Theory]
    [InlineData(0, "I hoped so, too. Then I found the dice. Press Roll, and they settle the first number.", false)]
    [InlineData(1, "Yes, dice! Some physicists still complain. Press Roll, and they settle the first number.", false)]
    [InlineData(1, "Yes, dice! Some physicists still complain. Press Roll, and they settle the first number.", true)]
    public void The_players_answer_decides_what_comes_next(int answer, string reply, bool hasNoMouse)
    {
        var ends = ListenToEnds();
        Ask(Asking);
        SayAll();
        Assert.Equal("Six numbers decide whether a universe works at all. Who picked them, do you think?", Window.Find<Label>("OptionLabel").Text);
        if (hasNoMouse)
        {
            for (var lit = -1; lit < answer; lit++) _interface.Type(Key.Right);
            _interface.Type(Key.Enter);
        }
        else
        {
            _interface.Press((Widget)Window.Find<ItemList>("Options").Rows.ElementAt(answer));
        }

        Game.Play(2);
        Assert.Equal(reply, Line);
        SayAll();
        Assert.Single(ends);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Pressing_what_a_dialogue_is_about_replaces_answering_and_listening(bool hasAnswered)
    {
        var ends = ListenToEnds();
        _interface.Open(WindowTypeEnum.VantorWindow);
        Ask(Asking);
        SayAll();
        if (hasAnswered) _interface.Press((Widget)Window.GetInChildren<UICharacterConversationOption>()!.Object);
        var window = Game.FindWindow(WindowTypeEnum.VantorWindow).Object;
        _interface.Press(window.Find<Widget>("Numbers"));
        Game.Play(0.4);
        Assert.Empty(ends);
        _interface.Press((Widget)window.GetInChildren<CloseWindowButton>()!.Object);
        Assert.Single(ends);
    }

    [Fact]
    public void Escape_passes_over_a_question()
    {
        var ends = ListenToEnds();
        Ask(Asking);
        SayAll();
        _interface.Type(Key.Escape);
        Assert.Single(ends);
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
            if (!Line.Contains('<', StringComparison.Ordinal) && ends.Count == 0) Game.Host.Give(new InputEvent(InputEventKind.KeyDown, Key.Enter));
            return false;
        });
        Assert.Single(ends);
        Assert.True(Window.Active);
        Assert.True(Game.Get<GameInputModel>().IsBlocked);
    }

    [Fact]
    public void On_a_small_screen_the_words_of_the_guide_stay_below_the_balances_though_buttons_lie_everywhere()
    {
        using var game = ThirdWeekGame.Grow();
        game.Host.Stage.Screen = new(800, 450);
        game.Play(0.5);
        game.Fire(new DialogueSignal { DialogueType = DialogueTypeEnum.StoryEndDialogue, BlockInput = false });
        game.Play(1);
        var hud = game.Scene(SceneTypeEnum.UI);
        var words = hud.GetInChildren<UICharacterSpeechWindowView>()!.Object.Find<Widget>("Bubble");
        Assert.InRange(words.ScreenBox.Y, hud.Find<Widget>("QuestButton").ScreenBox.Bottom, hud.Find<Widget>("ScaleIndicator").ScreenBox.Y);
    }

    [Fact]
    public void Once_a_window_is_gone_the_words_of_the_guide_leave_the_buttons_below_it_free()
    {
        using var game = ThirdWeekGame.Grow();
        game.PayEach(1, ResourceTypeEnum.Boost2, ResourceTypeEnum.Boost4, ResourceTypeEnum.Boost10);
        game.Fire(new DialogueSignal { DialogueType = DialogueTypeEnum.StoryEndDialogue, BlockInput = false });
        game.Play(0.5);
        game.Fire(new QuestWindowSignal());
        game.Play(0.5);
        var hud = game.Scene(SceneTypeEnum.UI);
        var words = hud.GetInChildren<UICharacterSpeechWindowView>()!.Object.Find<Widget>("Bubble");
        var boosters = hud.Find<Widget>("Corner");
        Assert.True(words.ScreenBox.Meets(boosters.ScreenBox));
        game.Fire(new CloseAllWindowsSignal());
        game.Play(0.5);
        Assert.False(words.ScreenBox.Meets(boosters.ScreenBox));
    }

    [Fact]
    public void The_guide_makes_room_for_what_he_speaks_of_when_the_player_flies_on()
    {
        using var player = new PlayerInWorld();
        player.Game.Load(SceneTypeEnum.UI);
        var subject = player.Place;
        player.Game.Fire(new DialogueSignal { DialogueType = DialogueTypeEnum.StoryEndDialogue, BlockInput = false });
        player.Game.Play(0.5);
        var guide = player.Game.Scene(SceneTypeEnum.UI).GetInChildren<UICharacterSpeechWindowView>()!.Object.Find<Widget>("Guide");
        var size = guide.Size;
        player.FlyTo(subject + CameraGround.Right * 20);
        Assert.Equal(size, guide.Size);
        player.FlyTo(subject + CameraGround.Right * 48 + CameraGround.Ahead * 40);
        Assert.False(player.Game.Get<OpenBillboards>().AreAnyOpen);
        Assert.True(guide.Width < size.X);
    }

    [Theory]
    [InlineData(10, 20)]
    [InlineData(18, 12)]
    [InlineData(0, 20)]
    [InlineData(-10, 20)]
    public void The_guide_stands_beside_a_card_in_his_corner(float right, float ahead)
    {
        using var world = new FieldsInWorld();
        world.Game.Load(SceneTypeEnum.UI);
        world.Game.PayEach(1, ResourceTypeEnum.Boost2, ResourceTypeEnum.Boost4, ResourceTypeEnum.Boost10); // Their buttons are in the other corner.
        var field = world.Field(HotSpotFieldTypeEnum.Magnetic);
        world.FlyTo(field);
        world.FlyTo(field.Place + CameraGround.Right * right + CameraGround.Ahead * ahead);
        world.Game.Play(1);
        var hud = world.Game.Scene(SceneTypeEnum.UI);
        var card = hud.Find<Widget>("BillboardMagnetic");
        world.Game.Fire(new DialogueSignal { DialogueType = DialogueTypeEnum.StoryEndDialogue, BlockInput = false });
        world.Game.Play(0.5);
        var speech = hud.GetInChildren<UICharacterSpeechWindowView>()!.Object;
        Assert.True(card.ActiveInTree && card.ScreenBox.X < 400);
        Assert.False(card.ScreenBox.Meets(speech.Find<Widget>("Guide").ScreenBox) || card.ScreenBox.Meets(speech.Find<Widget>("Bubble").ScreenBox));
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
    public void Every_dialogue_is_written_and_comes_to_an_end()
    {
        var dialogues = Game.Get<DialoguesSO>().Dialogues;
        Assert.Equal(Enum.GetValues<DialogueTypeEnum>().Where(static type => type != DialogueTypeEnum.None).Order(), dialogues.Keys.Order());
        foreach (var (type, dialogue) in dialogues)
        {
            foreach (var node in dialogue.DialogueNodes)
            {
                Assert.True(dialogue.GetAllChildren(node).Count == node.Children.Count, $"{type}: {node.Name} leads nowhere.");
                Assert.True(node.Sentence.Length is > 0 and <= 100, $"{type}: {node.Name} does not fit.");
            }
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

    /// <summary>Presses until there is a question or the dialogue ends.</summary>
    private void SayAll() => Game.PlayUntil(() =>
    {
        if (!Window.Active || Window.Find("OptionContentPanel")!.Active) return true;
        Game.Host.Give(new InputEvent(InputEventKind.KeyDown, Key.Enter));
        return false;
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
