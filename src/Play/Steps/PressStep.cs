/*
 * Searches for a widget each tick until its patience runs out, then presses its centre, holds, and
 * releases. Derived steps supply only their own search.
 */
namespace Quenvell.Play;

/// <summary>Presses a widget with the pointer and releases it after two ticks or the given time.</summary>
internal class PressStep(string name, Func<PlayView, Widget?> find, double seconds = 0) : IPlayStep
{
    private const int PatienceTicks = 5 * GameTime.TicksPerSecond;

    private const PlayerHoldEnum Interface = PlayerHoldEnum.Buttons | PlayerHoldEnum.Hud | PlayerHoldEnum.LeftMenu | PlayerHoldEnum.RightMenu
        | PlayerHoldEnum.Billboards | PlayerHoldEnum.Pointer;

    /// <summary>
    /// With 0 seconds the pointer goes down at tick 0 and up at tick 2, and the step is done at
    /// tick 3.
    /// </summary>
    private readonly int _ticksToHold = 2 + (int)(seconds * GameTime.TicksPerSecond);
    private int _tick;
    private int _waited;

    public PressStep(string name, double seconds = 0) : this(name, view => view.FindPressable(name), seconds)
    {
    }

    public bool IsDone(Playthrough play)
    {
        if (_tick == 0)
        {
            // The tick stays 0 while nothing is found, so the search repeats.
            if (find(play.View) is not { } widget)
                return _waited++ < PatienceTicks ? false : throw new PlayException($"there is no '{name}' that can be pressed{WhoHolds(play.View)}");
            play.Point(InputEventKind.PointerDown, widget.ScreenBox.Centre);
        }

        // Uses the remembered position, since the widget may have moved or vanished.
        if (_tick == _ticksToHold) play.Point(InputEventKind.PointerUp, play.Pointer);
        return _tick++ > _ticksToHold;
    }

    private static string WhoHolds(PlayView view) =>
        view.Get<PlayerHolds>().WhoHolds(Interface) is { Length: > 0 } who ? $", while {who} holds the interface" : "";
}
