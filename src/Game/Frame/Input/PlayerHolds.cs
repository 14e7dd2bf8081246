namespace Quenvell.Game;

/// <summary>
/// Knows who holds the player. What somebody takes from him is free again when no living hold names it, so nobody gives back what
/// another one still holds.
/// </summary>
public sealed class PlayerHolds(GameInputModel input, SignalBus signalBus)
{
    private static readonly PlayerHoldEnum[] Things = Enum.GetValues<PlayerHoldEnum>()[1..];

    private readonly List<Hold> _holds = [];
    private PlayerHoldEnum _held;

    public bool IsHeld(PlayerHoldEnum what) => (_held & what) != 0;

    /// <summary>Until somebody ends what this returns, or that within which it is taken ends.</summary>
    public Lifetime Take(object who, PlayerHoldEnum what, Lifetime? within = null)
    {
        var lifetime = within?.Part() ?? new Lifetime();
        if (lifetime.Ended) return lifetime;
        var hold = new Hold(who.GetType().Name, what);
        _holds.Add(hold);
        lifetime.Ending += () =>
        {
            _holds.Remove(hold);
            Update();
        };
        Update();
        return lifetime;
    }

    /// <summary>Who holds what.</summary>
    public override string ToString() => string.Join("; ", _holds);

    private void Update()
    {
        var before = _held;
        _held = _holds.Aggregate(PlayerHoldEnum.None, static (held, hold) => held | hold.What);
        var changed = before ^ _held;
        foreach (var what in Things) if ((changed & what) != 0) Tell(what, IsHeld(what));
    }

    private void Tell(PlayerHoldEnum what, bool isHeld)
    {
        switch (what)
        {
            case PlayerHoldEnum.Input: input.IsHeld = isHeld; break;
            case PlayerHoldEnum.Buttons: signalBus.Fire(new InGameUIInteractableSignal { IsEnabled = !isHeld }); break;
            case PlayerHoldEnum.Camera: signalBus.Fire(new BlockCameraSignal { IsCameraBlocked = isHeld }); break;
            case PlayerHoldEnum.Billboards: signalBus.Fire(new BillboardDiegeticsContainerActivateSignal { State = !isHeld }); break;
            case PlayerHoldEnum.Joystick when isHeld: signalBus.Fire<JoystickHideSignal>(); break;
            case PlayerHoldEnum.Joystick: signalBus.Fire<JoystickShowSignal>(); break;
            case PlayerHoldEnum.LeftMenu: signalBus.Fire(new HideLeftMenuSignal { HideLeftMenu = isHeld }); break;
            case PlayerHoldEnum.RightMenu: signalBus.Fire(new HideRightMenuSignal { HideRightMenu = isHeld }); break;
            case PlayerHoldEnum.Damage: signalBus.Fire(new IgnoreDamageSignal { IgnoreDamage = isHeld }); break;
        }
    }

    private sealed record Hold(string Who, PlayerHoldEnum What)
    {
        public override string ToString() => $"{Who} holds {What}";
    }
}
