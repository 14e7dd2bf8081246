namespace Quenvell.Game;

/// <summary>
/// Knows who holds the player. What somebody takes from him is free again when no living hold names it, so nobody gives back what
/// another one still holds.
/// </summary>
public sealed class PlayerHolds
{
    private readonly List<Hold> _holds = [];
    private PlayerHoldEnum _held;

    private event Action? Changed;

    /// <summary>Somebody holds one of these.</summary>
    public bool IsHeld(PlayerHoldEnum what) => (_held & what) != 0;

    /// <summary>Until somebody ends what this returns, or that within which it is taken ends.</summary>
    /// <param name="who">The owner, or the name that tells more about him than his type does.</param>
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

    /// <summary>Tells when one of these is taken, and when all are free again. Who comes during a hold hears of it at once.</summary>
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

    /// <summary>The names of those who hold one of these.</summary>
    public string WhoHolds(PlayerHoldEnum what) =>
        string.Join(", ", _holds.Where(hold => (hold.What & what) != 0).Select(static hold => hold.Who).Distinct());

    /// <summary>Who holds what.</summary>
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
