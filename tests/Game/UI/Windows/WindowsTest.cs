namespace Quenvell.Tests;

/// <summary>A window signal with data for the window.</summary>
public sealed class NoteWindowSignal() : WindowSignal(WindowTypeEnum.QuoteWindowPopup)
{
    public string Note = "";
}

/// <summary>Records what the window receives, and when.</summary>
public sealed class NoteTaker : SceneComponent, IOpenedBy<NoteWindowSignal>
{
    public List<string> Heard { get; } = [];

    public void Open(NoteWindowSignal signal) => Heard.Add(signal.Note);

    protected override void Enabled() => Heard.Add("shown");

    protected override void Disabled() => Heard.Add("hidden");
}

public sealed class WindowsTest : IDisposable, IBindsInstaller, IDeclareSignalsInstaller
{
    private const WindowTypeEnum Note = WindowTypeEnum.QuoteWindowPopup;
    private const WindowTypeEnum Question = WindowTypeEnum.DifficultySwitchInfo;

    private readonly ShownInterface _interface;

    public WindowsTest() => _interface = new ShownInterface(this);

    private PlayedGame Game => _interface.Game;

    void IBindsInstaller.Binds(Bindings bind)
    {
        bind.Window<NoteWindowSignal>("Tests/UI/Windows/Note.xml");
        bind.Window("Tests/UI/Windows/Question.xml");
    }

    void IDeclareSignalsInstaller.DeclareSignals(SignalBus signals) => signals.Declare<NoteWindowSignal>();

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void A_window_gets_its_payload_before_it_is_shown()
    {
        var taker = Game.FindWindow(Note).Object.Get<NoteTaker>()!;
        Assert.Empty(taker.Heard);

        _interface.Signal(new NoteWindowSignal { Note = "one" });
        _interface.Signal(new NoteWindowSignal { Note = "two" });
        _interface.Signal(new NoteWindowSignal { State = false, Note = "three" });

        Assert.Equal(["one", "shown", "two", "hidden"], taker.Heard);
    }

    [Fact]
    public void The_game_steps_back_behind_an_open_window_and_takes_no_presses()
    {
        var pointer = Game.Get<CanvasPointer>();
        Assert.False(pointer.TakesPointer(new Vector2(800, 100)));
        _interface.Open(Note);
        Assert.True(pointer.TakesPointer(new Vector2(800, 100)));
        Assert.Equal((0.75f, 0.62f), (Game.Host.Stage.Look.Blur, Game.Host.Stage.Look.Brightness));

        _interface.Press(_interface.Find<Button>(Note, "CloseButton"));
        Game.Tick(20);
        Assert.False(_interface.IsOpen(Note));
        Assert.False(pointer.TakesPointer(new Vector2(800, 100)));
        Assert.Equal((0, 1), (Game.Host.Stage.Look.Blur, Game.Host.Stage.Look.Brightness));
    }

    [Fact]
    public void A_press_beside_the_topmost_window_closes_only_that()
    {
        _interface.Open(WindowTypeEnum.ResourcesContainerWindow);
        var close = _interface.Find<Button>(WindowTypeEnum.ResourcesContainerWindow, "CloseButton");
        _interface.Open(Note);
        _interface.Press(close);
        Game.Tick(20);
        Assert.Equal((true, false), (_interface.IsOpen(WindowTypeEnum.ResourcesContainerWindow), _interface.IsOpen(Note)));
        Game.Click(new Vector2(100, 600));
        Assert.False(_interface.IsOpen(WindowTypeEnum.ResourcesContainerWindow));
    }

    [Fact]
    public void Escape_closes_the_topmost_window_unless_that_needs_an_answer()
    {
        _interface.Open(Note);
        _interface.Type(Key.Escape);
        Assert.False(_interface.IsOpen(Note));

        _interface.Open(WindowTypeEnum.ResourcesContainerWindow);
        _interface.Open(Note);
        _interface.Type(Key.Escape);
        Assert.Equal((false, true), (_interface.IsOpen(Note), _interface.IsOpen(WindowTypeEnum.ResourcesContainerWindow)));
        _interface.Open(Question);
        _interface.Type(Key.Escape);
        Assert.Equal((true, true), (_interface.IsOpen(Question), _interface.IsOpen(WindowTypeEnum.ResourcesContainerWindow)));
        _interface.Signal(WindowSignal.Close(Question));
        _interface.Type(Key.Escape);
        Assert.False(_interface.IsOpen(WindowTypeEnum.ResourcesContainerWindow));

        _interface.Open(WindowTypeEnum.ChatAIWindow);
        Assert.NotNull(Game.Get<CanvasPointer>().Focus);
        _interface.Type(Key.Escape);
        Assert.False(_interface.IsOpen(WindowTypeEnum.ChatAIWindow));

        _interface.Open(Question);
        _interface.Type(Key.Escape);
        Assert.True(_interface.IsOpen(Question));
        _interface.Signal(new CloseAllWindowsSignal());
        Assert.True(_interface.IsOpen(Question));
        _interface.Signal(WindowSignal.Close(Question));
        Assert.False(_interface.IsOpen(Question));
    }

    [Fact]
    public void A_window_that_shows_something_new_does_not_click_again()
    {
        var sounds = Game.Listen<AudioPlayerSignal>();
        var taker = Game.FindWindow(Note).Object.Get<NoteTaker>()!;
        _interface.Open(Note);
        Assert.Single(sounds);
        Game.Do(() =>
        {
            Game.Get<SignalBus>().Fire(WindowSignal.Close(Note));
            Game.Get<SignalBus>().Fire(WindowSignal.Open(Note));
        });
        Game.Tick();
        Assert.Equal(["shown", "hidden", "shown"], taker.Heard);
        Assert.Single(sounds);
    }

    [Fact]
    public void A_window_may_leave_the_world_clear_and_still_keep_the_player_from_it()
    {
        Game.FindWindow(Note).ShowsWorld = true;
        _interface.Open(Note);
        Assert.True(Game.Get<CanvasPointer>().TakesPointer(new Vector2(800, 100)));
        Assert.Equal((0, true), (Game.Host.Stage.Look.Blur, Game.Get<Canvases>().ShowsWorld));
    }

    [Fact]
    public void A_changed_window_is_seen_when_it_is_opened_again()
    {
        Game.Get<ContentFiles>().Watch();
        var file = Game.Get<ContentFiles>().PathOf("Tests/UI/Windows/Note.xml");
        _interface.Open(Note);
        var before = Game.Get<WindowsModel>().GetWindow(Note);
        File.SetLastWriteTimeUtc(file, File.GetLastWriteTimeUtc(file).AddSeconds(1));
        Eventually.True(() =>
        {
            _interface.Signal(new CloseAllWindowsSignal());
            _interface.Open(Note);
            return Game.Get<WindowsModel>().GetWindow(Note) != before;
        });
        Assert.True(_interface.IsOpen(Note));
    }

    [Theory]
    [InlineData(WindowTypeEnum.UpgradesWindow)]
    [InlineData(WindowTypeEnum.SummaryWindow)]
    public void A_window_is_larger_than_it_was_made_but_hides_neither_the_balances_nor_the_words_of_the_guide(WindowTypeEnum type)
    {
        _interface.Open(type);
        Game.Tick(2);
        var window = (Widget)Game.FindWindow(type).Object;
        Assert.Equal(1.15f, window.Scale.X, 0.01f);
        Assert.InRange(window.ScreenBox.Y, 62, 200);

        Game.Fire(new UICharacterConversationSignal
        {
            ModifyConversationState = ModifyConversationStateEnum.PushMonologue, ConversationMessagesToEnqueue = ["Look"],
        });
        Game.Play(1);
        Assert.InRange(window.ScreenBox.Bottom, 600, 822);
        Game.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation });
        Game.Play(1);
        Assert.Equal(1.15f, window.Scale.X, 0.01f);
    }

    [Fact]
    public void An_unknown_window_is_named_in_the_log()
    {
        _interface.Open(WindowTypeEnum.None);
        Assert.Equal("Window is not found for WindowType: None!", Assert.Single(Game.Log.TakeErrors()));
    }
}
