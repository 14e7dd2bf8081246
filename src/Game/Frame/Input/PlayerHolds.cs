namespace Quenvell.Game;

/// <summary>
/// Records who blocks which abilities of the player. An ability is free when no hold names it any more, so several owners can't get in each other's way.
/// </summary>
public sealed class PlayerHolds
{
    private readonly List<Hold> _holds = [];
    private PlayerHoldEnum _held;

    private event Action? Changed;

    /// <summary>Whether at least one of these is held.</summary>
    public bool IsHeld(PlayerHoldEnum what) => (_held & what) != 0;

    /// <summary>
    /// Takes something from the player until the returned lifetime or the given one ends. The owner may be a name, if that says more than its type.
    /// </summary>
    public Lifetime Take(object who, PlayerHoldEnum what, Lifetime? within = null)
    {
        var lifetime = within?.Part() ?? new Lifetime();
        if (lifetime.Ended) return lifetime;
        var hold = new Hold(who as string ?? who.GetType().Name, what);
        _holds.Add(hold);
        lifetime.Ending += () =>
        {
            _holds.Remove(hold);
            Update();
        };
        Update();
        return lifetime;
    }

    /// <summary>Calls back when the first of these is taken and when all are free again. If one is held already, the first call comes at once.</summary>
    public void Follow(PlayerHoldEnum what, Action<bool> tell, Lifetime owner)
    {
        var isHeld = false;
        Changed += Check;
        owner.Ending += () => Changed -= Check;
        Check();

        void Check()
        {
            if (isHeld == IsHeld(what)) return;
            isHeld = !isHeld;
            tell(isHeld);
        }
    }

    /// <summary>Names of the owners that hold at least one of these.</summary>
    public string WhoHolds(PlayerHoldEnum what) =>
        string.Join(", ", _holds.Where(hold => (hold.What & what) != 0).Select(static hold => hold.Who).Distinct());

    /// <summary>Lists all holds with their owners.</summary>
    public override string ToString() => string.Join("; ", _holds);

    private void Update()
    {
        _held = _holds.Aggregate(PlayerHoldEnum.None, static (held, hold) => held | hold.What);
        Changed?.Invoke();
    }

    private sealed class Hold(string who, PlayerHoldEnum what)
    {
        public string Who => who;

        public PlayerHoldEnum What => what;

        public override string ToString() => $"{who} holds {what}";
    }
}
