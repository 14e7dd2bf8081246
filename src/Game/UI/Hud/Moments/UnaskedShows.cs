namespace Quenvell.UI;

/// <summary>
/// Keeps what the game shows without being asked out of the way: it should begin only while the player pauses, and their first press ends it. The press
/// still counts: on the world at once, and on a button that the show has hidden as soon as the button is back.
/// </summary>
public sealed class UnaskedShows(
    IHost host, MainButton main, CanvasPointer pointer, ConversationInput conversation, HudParts hud, Waits waits, GameTime time, Lifetime lifetime) : ITickable
{
    /// <summary>Time without any input after which the player isn't in the middle of something.</summary>
    private const double SecondsToPause = 1.2;

    /// <summary>Within this time a key is still meant for the button that had the sign before the show.</summary>
    private const double SecondsToNotice = 1;

    /// <summary>A hidden button that isn't back by then is gone.</summary>
    private const double SecondsToReturn = 2;

    private double _busyAt = double.NegativeInfinity;
    private InputEvent? _press;
    private int _count;

    /// <summary>Whether one is running, which Escape only ends.</summary>
    public bool AreOn => _count > 0;

    public bool MayBegin => SecondsIdle >= SecondsToPause;

    /// <summary>Seconds since the last input of any kind.</summary>
    public double SecondsIdle => time.Elapsed - _busyAt;

    public void Tick()
    {
        _press = null;
        foreach (ref readonly var input in host.Events)
        {
            if (input.Kind == InputEventKind.Stick && input.Amount == Vector2.Zero) continue;
            _busyAt = time.Elapsed;
            if (IsForWorld(input)) _press ??= input;
        }
    }

    /// <summary>Lets the player end a show that has just begun.</summary>
    /// <param name="end">Gives back all that the show has taken.</param>
    public void Begin(Lifetime show, Action end)
    {
        _count++;
        show.Ending += () => _count--;
        waits.Start(() => EndAtPress(show, end));
    }

    private async Task EndAtPress(Lifetime show, Action end)
    {
        var (before, begin) = (main.Now, time.Elapsed);
        await waits.Until(() => _press is not null, show);
        var press = _press!.Value;
        var isEarly = time.Elapsed - begin < SecondsToNotice;
        var isOnHidden = press is { Kind: InputEventKind.PointerDown, Key: Key.MouseLeft } && hud.IsHiddenAt(press.Position);
        end();
        if (isOnHidden) await Repeat(press, InputEventKind.PointerUp, () => pointer.FindPressed(press.Position) is Button { IsInteractable: true });
        else if (isEarly && before is not null && KeyPointer.IsConfirming(press.Key)) await Repeat(press, InputEventKind.KeyUp, () => main.Now == before);
    }

    /// <summary>The interface takes some input, such as what continues the guide's words.</summary>
    private bool IsForWorld(in InputEvent input) => input.Kind switch
    {
        InputEventKind.PointerDown => !pointer.TakesPointer(input.Position),
        InputEventKind.KeyDown => !input.Again && !(conversation.IsTalking && KeyPointer.IsConfirming(input.Key)),
        InputEventKind.Wheel or InputEventKind.Stick => true,
        _ => false,
    };

    private async Task Repeat(InputEvent press, InputEventKind release, Func<bool> isBack)
    {
        var end = time.Elapsed + SecondsToReturn;
        await waits.Until(() => time.Elapsed >= end || isBack(), lifetime);
        if (!isBack()) return;
        host.Give(press);
        host.Give(press with { Kind = release });
    }
}
