/*
 * Tests how windows receive data, open, close and affect the world behind them. The test class
 * passes itself to ShownInterface as an installer, which binds a test layout to NoteWindowSignal
 * and declares that signal. The NoteTaker on that layout records what arrives. Open and Signal
 * play 20 ticks after firing, so a window has settled when the next line of a test runs.
 */
namespace Quenvell.Tests;

/// <summary>A window signal with data for the window.</summary>
public sealed class NoteWindowSignal() : WindowSignal(WindowTypeEnum.QuoteWindowPopup)
{
    public string Note = "";
}

/// <summary>Records what the window receives, and when.</summary>
public sealed class NoteTaker : SceneComponent, IOpenedBy<NoteWindowSignal>
{
    /// <summary>
    /// Notes and changes of visibility go into one list, so that a test can compare their order.
    /// </summary>
    public List<string> Heard { get; } = [];

    public void Open(NoteWindowSignal signal) => Heard.Add(signal.Note);

    protected override void Enabled() => Heard.Add("shown");

    protected override void Disabled() => Heard.Add("hidden");
}

public sealed class WindowsTest : IDisposable, IBindsInstaller, IDeclareSignalsInstaller
{
    /// <summary>
    /// Must be the type that NoteWindowSignal passes to its base, since the tests reach the same
    /// test layout by this type and by that signal.
    /// </summary>
    private const WindowTypeEnum Note = WindowTypeEnum.QuoteWindowPopup;

    private readonly ShownInterface _interface;

    /// <summary>
    /// Binds and DeclareSignals may be called while _interface is still unassigned, so they must
    /// not use Game.
    /// </summary>
    public WindowsTest() => _interface = new ShownInterface(this);

    private PlayedGame Game => _interface.Game;

    void IBindsInstaller.Binds(Bindings bind) => bind.Window<NoteWindowSignal>("Tests/UI/Windows/Note.xml");

    void IDeclareSignalsInstaller.DeclareSignals(SignalBus signals) => signals.Declare<NoteWindowSignal>();

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void A_window_gets_its_payload_before_it_is_shown()
    {
        var taker = Game.FindWindow(Note).Object.Get<NoteTaker>()!;
        // The window object and its components exist before the first opening, but nothing has
        // been shown or hidden yet.
        Assert.Empty(taker.Heard);

        _interface.Signal(new NoteWindowSignal { Note = "one" });
        _interface.Signal(new NoteWindowSignal { Note = "two" });
        _interface.Signal(new NoteWindowSignal { State = false, Note = "three" });

        // The first note comes before "shown". The second signal reaches a window that is already
        // open, so it brings its note without another "shown". The third closes the window, and
        // its note is not handed over.
        Assert.Equal(["one", "shown", "two", "hidden"], taker.Heard);
    }

    [Fact]
    public void Behind_a_window_the_world_is_blurred_and_the_pilot_rests()
    {
        var steps = 0;
        Game.Get<CameraModel>().JoystickMovePerformed += _ => steps++;
        // The input map for flying is set first; otherwise the missing steps behind the window
        // could have another cause.
        Game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        _interface.Open(Note);
        Game.Click(new Vector2(100, 600));
        // The key goes down and is not released in this test, so it is held while the window is
        // open and still held after it has closed.
        Game.Host.Give(new InputEvent(InputEventKind.KeyDown, Key.W));
        Game.Tick(20);
        Assert.Equal((true, 0.75f, 0.62f, 0), (_interface.IsOpen(Note), Game.Host.Stage.Look.Blur, Game.Host.Stage.Look.Brightness, steps));

        _interface.Press(_interface.Find<Button>(Note, "CloseButton"));
        Game.Tick(20);
        Assert.Equal((false, 0, 1), (_interface.IsOpen(Note), Game.Host.Stage.Look.Blur, Game.Host.Stage.Look.Brightness));
        // With W still held, flying must go on by itself once the window is closed. The range
        // leaves open at which tick that happens.
        Assert.InRange(steps, 1, 22);
    }

    [Fact]
    public void Escape_closes_all_windows_except_that_for_the_return_of_the_pilot()
    {
        _interface.Open(WindowTypeEnum.PlayerRespawnWindow);
        _interface.Open(WindowTypeEnum.ResourcesContainerWindow);
        _interface.Open(WindowTypeEnum.ChatAIWindow);
        // Something holds the focus here, so the test covers Escape being typed while an element
        // is focused.
        Assert.NotNull(Game.Get<CanvasPointer>().Focus);
        _interface.Type(Key.Escape);
        Assert.Equal(
            [WindowTypeEnum.PlayerRespawnWindow],
            Game.Get<WindowsModel>().Windows.Where(static window => window.IsOpen).Select(static window => window.WindowType));
    }

    [Fact]
    public void A_changed_window_is_seen_when_it_is_opened_again()
    {
        Game.Get<ContentFiles>().Watch();
        var file = Game.Get<ContentFiles>().PathOf("Tests/UI/Windows/Note.xml");
        _interface.Open(Note);
        var before = Game.Get<WindowsModel>().GetWindow(Note);
        // A later write time is enough to make the file count as changed; its text stays the same.
        File.SetLastWriteTimeUtc(file, File.GetLastWriteTimeUtc(file).AddSeconds(1));
        // The change is noticed at a moment that the test can't know, so it closes and opens the
        // window until GetWindow returns a different one.
        Eventually.True(() =>
        {
            _interface.Signal(new CloseAllWindowsSignal());
            _interface.Open(Note);
            return Game.Get<WindowsModel>().GetWindow(Note) != before;
        });
        Assert.True(_interface.IsOpen(Note));
    }

    [Fact]
    public void A_window_is_larger_than_it_was_made_but_hides_neither_the_balances_nor_the_words_of_the_guide()
    {
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        Game.Tick(2);
        var window = (Widget)Game.FindWindow(WindowTypeEnum.UpgradesWindow).Object;
        Assert.Equal(1.15f, window.Scale.X, 0.01f);
        // The lower limit keeps the top edge of the window below the balances.
        Assert.InRange(window.ScreenBox.Y, 62, 200);

        Game.Fire(new UICharacterConversationSignal
        {
            ModifyConversationState = ModifyConversationStateEnum.PushMonologue, ConversationMessagesToEnqueue = ["Look"],
        });
        Game.Play(1);
        // While the guide speaks, the bottom edge has to stay above the words, hence the upper
        // limit.
        Assert.InRange(window.ScreenBox.Bottom, 600, 822);
        Game.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation });
        Game.Play(1);
        // The end of the conversation must bring the window back to its enlarged size.
        Assert.Equal(1.15f, window.Scale.X, 0.01f);
    }

    [Fact]
    public void An_unknown_window_is_named_in_the_log()
    {
        _interface.Open(WindowTypeEnum.None);
        Assert.Equal("Window is not found for WindowType: None!", Assert.Single(Game.Log.TakeErrors()));
    }
}
