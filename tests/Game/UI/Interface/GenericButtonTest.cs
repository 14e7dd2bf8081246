/*
 * Records in one list what a button with a delay does: its sound, its press and its click. The
 * handlers are attached in the constructor, so the order in the list is the order in which things
 * happened. The tests click through the game and then let more time pass than the delay.
 */
namespace Quenvell.Tests;

public sealed class GenericButtonTest : IDisposable
{
    private readonly PlayedGame _game = new();
    private readonly GenericButton _button;
    private readonly List<string> _heard = [];

    public GenericButtonTest()
    {
        _button = _game.Make<GenericButton>("Interface/GreenButton.xml");
        // The tests play 0.3 seconds, which is enough for the click to follow.
        _button.Delay = 0.2f;
        _button.PressEvent += () => _heard.Add("press");
        _button.Clicked += () => _heard.Add("click");
        _game.Get<SignalBus>().Subscribe<AudioPlayerSignal>(signal => _heard.Add(signal.AudioClipType.ToString()));
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Two_quick_presses_are_one_click_after_the_delay()
    {
        Press(2);
        Assert.Equal(["RemainingButtonsClickSound", "press"], _heard);
        _game.Play(0.3);
        Assert.Equal(["RemainingButtonsClickSound", "press", "click"], _heard);
    }

    [Fact]
    public void A_disabled_button_makes_no_sound()
    {
        _button.Interactable = false;
        Press(1);
        _game.Play(0.3);
        Assert.Empty(_heard);
    }

    /// <summary>
    /// The first case hides the button during the delay, the second disables it. Both put it back
    /// afterwards and press again, so a click that was only put off would show up as a second one.
    /// </summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_button_hidden_or_taken_away_during_its_press_forgets_it(bool isShown, bool isFree)
    {
        Press(1);
        _button.Active = isShown;
        _button.Interactable = isFree;
        _game.Play(0.3);
        _button.Active = true;
        _button.Interactable = true;
        Press(1);
        _game.Play(0.3);
        // Keeps entries under 6 letters, that is press and click, and drops the long name of the
        // sound. Two presses with one click mean that the first was forgotten.
        Assert.Equal(["press", "press", "click"], _heard.Where(line => line.Length < 6));
    }

    /// <summary>
    /// All clicks happen within one step of the game, so no time passes between them.
    /// </summary>
    private void Press(int times) => _game.Do(() =>
    {
        for (var i = 0; i < times; i++) _button.Click();
    });
}
