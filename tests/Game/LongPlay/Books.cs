namespace Quenvell.Tests;

/// <summary>Calculates the player's account from signals, across all starts of a game, and stores it for each moment of a change.</summary>
internal sealed class Books
{
    private const int TicksKept = 60 * GameTime.TicksPerSecond;

    private readonly List<(long Tick, Account Account)> _pages = [];
    private readonly HashSet<MissionIDTypeEnum> _claimed = [];
    private readonly List<MissionIDTypeEnum> _paidTwice = [];
    private long _tick;
    private bool _hasChanged;

    public Account Now { get; private set; } = new();

    public IReadOnlyList<MissionIDTypeEnum> PaidTwice => _paidTwice;

    /// <summary>The game continues from this account.</summary>
    public void Begin(Account account)
    {
        Now = account;
        _claimed.Clear();
        _pages.Clear();
        _pages.Add((_tick, account.Copy()));
    }

    public void Gather(PlayerStorageCollectSignal signal)
    {
        foreach (var (resource, amount) in signal.Resources) Now.Load[resource] = Now.Load.GetValueOrDefault(resource) + amount;
        _hasChanged = true;
    }

    public void Unload()
    {
        Now.Load.Clear();
        _hasChanged = true;
    }

    public void Learn(ExperienceSignal signal)
    {
        Now.Experience += signal.Experience;
        _hasChanged = true;
    }

    public void Pay(ResourceTypeEnum resource, double amount)
    {
        Now.Wallet[resource] = Now.Wallet.GetValueOrDefault(resource) + amount;
        if (amount < 0 && resource != ResourceTypeEnum.Tachyon) Now.Spent -= amount; // With a tachyon, the player only keeps their load after a death.
        _hasChanged = true;
    }

    /// <summary>A video pauses the game and its saves.</summary>
    public void EndTick(bool isPaused)
    {
        if (!isPaused) _tick++;
        if (!_hasChanged) return;
        _pages.Add((_tick, Now.Copy()));
        _hasChanged = false;
        if (_pages[0].Tick < _tick - 2 * TicksKept) _pages.RemoveAll(page => page.Tick < _tick - TicksKept);
    }

    /// <summary>Records a reward that can be claimed only once.</summary>
    public void Claim(MissionIDTypeEnum mission)
    {
        if (!_claimed.Add(mission)) _paidTwice.Add(mission);
    }

    /// <summary>
    /// Returns what is wrong with the account after a crash, or null. All of it must come from a single recent moment. Payments are written within half a
    /// second, everything else within ten, or slightly later after a payment.
    /// </summary>
    public string? FindFault(Account found)
    {
        var page = _pages.FindLastIndex(page => page.Account.ToString() == found.ToString());
        if (page < 0)
            return $"There was never a moment like this:\n{found}\nThe last ones:\n{string.Join('\n', _pages.TakeLast(5).Select(static last => last.Account))}";
        foreach (var (tick, lost) in _pages.Skip(page + 1))
        {
            var limit = lost.WalletText == found.WalletText ? 11 : 0.6;
            if (_tick - tick > limit * GameTime.TicksPerSecond)
                return $"After {(_tick - tick) / 60.0:0.0} s this was not on the disk yet:\n{lost}\nbut this:\n{found}";
        }

        return null;
    }
}
