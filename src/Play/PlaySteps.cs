namespace Quenvell.Play;

/// <summary>Holds the stick: 0 degrees is up the screen, 90 to the right.</summary>
internal sealed class SteerStep(double degrees, double seconds) : IPlayStep
{
    private int _left = (int)(seconds * GameTime.TicksPerSecond);

    public bool IsDone(Playthrough play)
    {
        var turn = (float)double.DegreesToRadians(degrees);
        play.Steer(_left > 0 ? new Vector2(MathF.Sin(turn), MathF.Cos(turn)) : Vector2.Zero);
        return _left-- <= 0;
    }
}

/// <summary>Always heads for the nearest particle, until the time is over or nothing more goes in.</summary>
internal sealed class GatherStep(double seconds, ResourceTypeEnum resource = ResourceTypeEnum.None) : IPlayStep
{
    private int _left = (int)(seconds * GameTime.TicksPerSecond);

    public bool IsDone(Playthrough play)
    {
        var particle = play.View.FindParticle(resource);
        var isDone = _left-- <= 0 || play.View.Number("free storage") == 0 || (particle is null && resource != ResourceTypeEnum.None);
        play.Steer(isDone || particle is null ? Vector2.Zero : play.View.StickTowards(particle.Value));
        return isDone;
    }
}

/// <summary>Flies to a place and stops there.</summary>
internal sealed class FlyToStep(string name, Func<PlayView, Vector3?> find) : IPlayStep
{
    private const float Near = 5;
    private const float Braking = 25;
    private int _rested;
    private int _patience = 60 * GameTime.TicksPerSecond;

    public bool IsDone(Playthrough play)
    {
        if (find(play.View) is not { } place || play.View.Pilot is not { } pilot || _patience-- == 0)
            throw new PlayException($"there is no way to the {name}");
        var distance = Vector3.Distance(place with { Y = 0 }, pilot with { Y = 0 }) / play.View.Scale;
        _rested = distance < Near ? _rested + 1 : 0;
        play.Steer(_rested > 0 ? Vector2.Zero : play.View.StickTowards(place) * Math.Min(1, distance / Braking));

        // A lesson that begins there holds the pilot.
        return _rested > GameTime.TicksPerSecond / 2 || (distance < Braking && play.View.Get<TutorialManager>().IsTutorialStarted);
    }
}

/// <summary>Plays at his ease.</summary>
internal sealed class CasualStep(double seconds) : IPlayStep
{
    private readonly CasualPlayer _player = new(1);
    private int _left = (int)(seconds * GameTime.TicksPerSecond);

    public bool IsDone(Playthrough play)
    {
        play.Steer(_left > 0 ? _player.Steer(play.View) : Vector2.Zero);
        return _left-- <= 0;
    }
}

/// <summary>Presses a widget with the pointer, and lets go two ticks later.</summary>
internal class PressStep(string name, Func<PlayView, Widget?> find, double seconds = 0) : IPlayStep
{
    private const int PatienceTicks = 5 * GameTime.TicksPerSecond;

    private const PlayerHoldEnum Interface = PlayerHoldEnum.Buttons | PlayerHoldEnum.Hud | PlayerHoldEnum.LeftMenu | PlayerHoldEnum.RightMenu
        | PlayerHoldEnum.Billboards | PlayerHoldEnum.Pointer;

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
            if (find(play.View) is not { } widget)
                return _waited++ < PatienceTicks ? false : throw new PlayException($"there is no '{name}' that can be pressed{WhoHolds(play.View)}");
            play.Point(InputEventKind.PointerDown, widget.ScreenBox.Centre);
        }

        if (_tick == _ticksToHold) play.Point(InputEventKind.PointerUp, play.Pointer);
        return _tick++ > _ticksToHold;
    }

    private static string WhoHolds(PlayView view) =>
        view.Get<PlayerHolds>().WhoHolds(Interface) is { Length: > 0 } who ? $", while {who} holds the interface" : "";
}

/// <summary>Presses what can be bought or claimed first in the open window, and scrolls there if it has to.</summary>
internal sealed class TakeStep() : PressStep("price or reward", Find)
{
    private static Widget? Find(PlayView view)
    {
        var ready = view.Get<WindowsModel>().Windows.Where(static window => window.IsOpen)
            .SelectMany(static window => window.Object.GetAllInChildren<Goal>()).Where(static goal =>
                goal is { State: GoalStateEnum.Ready, Object.ActiveInTree: true })
            .Select(static goal => (goal.Object.Find("ClaimButton") ?? goal.Object.Find("Button")) as Widget).OfType<Widget>()
            .Where(static widget => widget.IsInteractable).ToList();
        return ready.Find(view.CanPress) ?? ScrollTo(ready.FirstOrDefault());
    }

    /// <summary>It can be pressed at the next look.</summary>
    internal static Widget? ScrollTo(Widget? hidden)
    {
        SceneObject? list = hidden;
        while (list is not null and not ScrollView) list = list.Parent;
        (list as ScrollView)?.ScrollTo(hidden!, glides: false);
        return null;
    }
}

/// <summary>Chooses the card of that name in the open window, and scrolls there if it has to.</summary>
internal sealed class PickStep(string name) : PressStep(name, view => Find(view, name))
{
    private static Widget? Find(PlayView view, string name)
    {
        var card = view.Get<WindowsModel>().Windows.Where(static window => window.IsOpen)
            .SelectMany(static window => window.Object.GetAllInChildren<ChoiceCard>()).FirstOrDefault(card => card.Object.Find<Label>("Name").Text == name);
        var button = card?.Object.Find<Button>("Button");
        return button is null || view.CanPress(button) ? button : TakeStep.ScrollTo(button);
    }
}

/// <summary>Writes into the field that has the caret, and ends with Enter.</summary>
internal sealed class TypeStep(string text) : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        var host = play.View.Get<IHost>();
        foreach (var letter in text.EnumerateRunes()) host.Give(new InputEvent(InputEventKind.Text, Character: letter));
        host.Give(new InputEvent(InputEventKind.KeyDown, Key.Enter));
        return true;
    }
}

internal sealed class WaitStep(double seconds) : IPlayStep
{
    private int _left = (int)(seconds * GameTime.TicksPerSecond);

    public bool IsDone(Playthrough play) => _left-- <= 0;
}

/// <summary>Waits until something holds, but not for ever.</summary>
internal sealed class UntilStep(PlayCondition condition, double seconds) : IPlayStep
{
    private int _left = (int)(seconds * GameTime.TicksPerSecond);

    public bool IsDone(Playthrough play)
    {
        if (condition.Holds(play.View)) return true;
        return _left-- > 0 ? false : throw new PlayException($"'{condition}' does not hold");
    }
}

internal sealed class PictureStep(string name) : IPlayStep
{
    private int _tick;

    public bool IsDone(Playthrough play)
    {
        if (_tick == 0) play.TakePicture(name);

        // The picture is taken of the next frame, and a frame may hold several ticks.
        return _tick++ > 6;
    }
}

/// <summary>Lets the camera run while the next steps are done.</summary>
internal sealed class FilmStep(string name, int pictures, int ticksApart) : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        play.Film(name, pictures, ticksApart);
        return true;
    }
}

internal sealed class QuitStep : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        play.Quit();
        return true;
    }
}

internal sealed class StartStep : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        play.Start();
        return true;
    }
}

/// <summary>Lets the wall clock move on. That of a window which is played can't be moved, so there it is left out.</summary>
internal sealed class AwayStep(TimeSpan time) : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        play.LetPass(time);
        return true;
    }
}
