/*
 * Plays the chat with the guide through its real window: typed letters, pressed buttons and the
 * bubbles that are shown. `ScriptedService` stands in for the chat client and leaves each request
 * open until the test calls `Answer`, so a test decides what happens while an answer is awaited.
 * With the service set up, opening a new talk already sends a request, so `Answer` comes before
 * the first `Say`. Without it, the guide answers from its own notes. Tests on saving read the
 * conversation file directly or restart the game.
 */
namespace Quenvell.Tests;

public sealed class GuideChatTest : IDisposable
{
    private const WindowTypeEnum Chat = WindowTypeEnum.ChatAIWindow;

    private readonly ScriptedService _service = new();
    private readonly ShownInterface _interface;

    public GuideChatTest() => _interface = new ShownInterface(new TestBindings(bind => bind.Given<IChatCompletionClient>(_service)));

    /// <summary>
    /// Looked up at each use and not stored, so that a test that restarts the game doesn't hold on
    /// to an earlier model.
    /// </summary>
    private ChatAIModel Model => _interface.Game.Get<ChatAIModel>();

    private string ConversationFile => Path.Combine(_interface.Game.Host.Folders.Settings, "savedConversation.conv");

    /// <summary>
    /// Inactive bubbles are left out, as the player doesn't see them. The query runs anew at each
    /// use, so it follows the window as it changes.
    /// </summary>
    private IEnumerable<string> Shown =>
        _interface.Find<SceneObject>(Chat, "Container").Children.Where(static bubble => bubble.Active).Select(static bubble => bubble.Find<Label>("Text").Text);

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void Without_a_service_the_guide_answers_from_notes_and_says_so()
    {
        Open();
        Assert.Contains("I'm offline", Assert.Single(Shown), StringComparison.Ordinal);
        Say("what is a quark");
        _interface.Game.Play(1);
        // The offline greeting, the question and the answer make three bubbles.
        Assert.Equal(3, Shown.Count());
        Assert.StartsWith("Among the smallest things", Shown.Last(), StringComparison.Ordinal);
        Assert.Equal(0, _service.Requests);
    }

    [Fact]
    public void The_player_can_type_on_after_a_press_beside_the_text()
    {
        Open();
        // The press lands on another widget, and `Say` doesn't press the prompt again, so the
        // letters arrive only if the prompt still takes them.
        _interface.Press(_interface.Find<Widget>(Chat, "Guide"));
        Say("what is a quark");
        _interface.Game.Play(1);
        Assert.Contains("what is a quark", Shown);
    }

    [Fact]
    public void Escape_closes_the_window_at_once_and_keeps_what_was_typed()
    {
        Open();
        Write("Why");
        _interface.Type(Key.Escape);
        _interface.Game.Play(1);
        Assert.False(_interface.IsOpen(Chat));
        Open();
        Assert.Equal("Why", _interface.Find<TextField>(Chat, "Prompt").Text);
    }

    [Fact]
    public void The_talk_outlives_the_game_until_it_is_cleared()
    {
        _service.IsSetUp = true;
        Open();
        // Answers the request that opening the window made; the guide speaks first, before any
        // question.
        Answer("Hello, <b>Ostravane</b>!");
        Say("Why?");
        // The dots are the bubble of the answer still awaited, and the real text later takes their
        // place.
        Assert.Equal(["Hello, <b>Ostravane</b>!", "Why?", "..."], Shown);
        // Markup must be off, or the tags in an answer would be read as formatting and not shown
        // as they came.
        Assert.False(_interface.Find<SceneObject>(Chat, "Container").Children[0].Find<Label>("Text").Markup);
        Answer("Because.");

        _interface.Restart();
        Open();
        Assert.Equal(["Hello, <b>Ostravane</b>!", "Why?", "Because."], Shown);
        // Five messages stand behind three bubbles: the two system messages go to the service but
        // are not shown.
        Assert.Equal(
            [ChatAIRoleEnum.System, ChatAIRoleEnum.System, ChatAIRoleEnum.Assistant, ChatAIRoleEnum.User, ChatAIRoleEnum.Assistant],
            Model.MessageList.Select(static message => message.Kind));
        Assert.StartsWith(
            "My name is Ostravane. Your name is Doctor Muon.\nIn response use less than 20.\n", Model.MessageList[0].Content, StringComparison.Ordinal);

        // Clearing starts over as the first opening did: a new request goes out at once, so the
        // dots appear without a question.
        _interface.Press(_interface.Find<Button>(Chat, "ClearConversationButton"));
        Assert.Equal(["..."], Shown);
        Answer("Again?");
        Assert.Equal(["Again?"], Shown);
        Assert.DoesNotContain("Because", File.ReadAllText(ConversationFile), StringComparison.Ordinal);
    }

    [Fact]
    public void An_answer_that_comes_while_the_window_is_closed_is_there_later()
    {
        _service.IsSetUp = true;
        Open();
        Answer("Hello!");
        Say("Why?");
        _interface.Press(_interface.Find<Button>(Chat, "CloseButton"));
        // The window has time to close fully while the request is still open, so the answer
        // reaches a talk that nobody is looking at.
        _interface.Game.Tick(10);
        Assert.False(_interface.IsOpen(Chat));
        Answer("Because.");
        Open();
        Assert.Equal(["Hello!", "Why?", "Because."], Shown);
        Assert.True(_interface.Find<Button>(Chat, "SendButton").Interactable);
    }

    [Fact]
    public void A_failed_question_is_not_kept_and_the_next_one_may_be_asked()
    {
        _service.IsSetUp = true;
        Open();
        Answer("Hello!");
        Say("Why?");
        // Null stands for a failed request. The error is shown as a bubble, but the question must
        // vanish from the file.
        Answer(null);
        Assert.Equal("Error occured while trying to get response.", Shown.Last());
        Assert.DoesNotContain("Why", File.ReadAllText(ConversationFile), StringComparison.Ordinal);
        Say("Why not?");
        Answer("Because.");
        Assert.Equal("Because.", Shown.Last());
    }

    [Fact]
    public void A_service_that_never_stops_talking_is_cut_short()
    {
        _service.IsSetUp = true;
        Open();
        Answer(new string('a', 900_000));
        Assert.Equal(4000, Assert.Single(Shown).Length);
        Assert.True(new FileInfo(ConversationFile).Length < 10_000);

        // Makes the saved text too long by hand: 4000 letters hold 1333 triples, each grows by 3,
        // and 7999 letters result. Reading must therefore cut as well, not only receiving.
        File.WriteAllText(ConversationFile, File.ReadAllText(ConversationFile).Replace("aaa", "aaabbb", StringComparison.Ordinal));
        _interface.Restart();
        Open();
        Assert.Equal(4000, Assert.Single(Shown).Length);
    }

    /// <summary>
    /// An empty file is simply replaced, while one with unusable content is kept beside it under
    /// the name ending in `.unread`.
    /// </summary>
    [Theory]
    [InlineData("", false)]
    [InlineData("{\"Messages\":[null]}", true)]
    [InlineData("{\"Messages\":[{\"role\":null}]}", true)]
    [InlineData("not a talk", true)]
    public void A_file_without_a_talk_begins_a_new_one(string content, bool isSetAside)
    {
        // The game already runs by now, so this works only because the talk is read when the
        // window opens.
        File.WriteAllText(ConversationFile, content);
        Open();
        Assert.Contains("I'm offline", Assert.Single(Shown), StringComparison.Ordinal);
        Assert.Equal(isSetAside, File.Exists(ConversationFile + ".unread"));
    }

    private void Open()
    {
        _interface.Open(Chat);
        _interface.Game.Play(1);
    }

    /// <summary>
    /// The ticks after the answer let the game take it up; without them the bubbles could still
    /// show the dots.
    /// </summary>
    private void Answer(string? text)
    {
        _service.Answer(text);
        _interface.Game.Tick(2);
    }

    private void Say(string text)
    {
        Write(text);
        _interface.Type(Key.Enter);
    }

    /// <summary>
    /// Gives one event per UTF-16 unit, so a character outside the basic plane, such as an emoji,
    /// would make the `Rune` constructor throw.
    /// </summary>
    private void Write(string text)
    {
        foreach (var letter in text) _interface.Game.Host.Give(new InputEvent(InputEventKind.Text, Character: new System.Text.Rune(letter)));
    }

    private sealed class ScriptedService : IChatCompletionClient
    {
        private TaskCompletionSource<string?> _answer = new();

        public bool IsSetUp { get; set; }

        public int Requests { get; private set; }

        public Task<string?> Complete(IReadOnlyList<ChatMessage> messages, float temperature)
        {
            Requests++;
            // Each request gets a fresh source, because a completed one can't be set again. An
            // earlier request left unanswered would stay open for good.
            _answer = new TaskCompletionSource<string?>();
            return _answer.Task;
        }

        /// <summary>
        /// Ends the latest request only. A second call without a new request in between throws.
        /// </summary>
        public void Answer(string? text) => _answer.SetResult(text);
    }
}
