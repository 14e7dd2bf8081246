/*
 * Translates the game's signals into entries in Books, so that the account is calculated
 * independently of the game's own balances. The subscriptions are made in the constructor, and Run
 * closes the page at the end stage of a tick. The installer passes in one existing Books, which
 * therefore outlives the Bookkeeper of a single start.
 */
namespace Quenvell.Tests;

/// <summary>Records all signals from the first moment of a start, and adds a page to the books after each tick.</summary>
internal sealed class Bookkeeper : ITickStep
{
    private readonly Books _books;
    private readonly GameTime _time;

    public Bookkeeper(SignalBus signals, Books books, GlobalBoosters boosters, GameTime time)
    {
        (_books, _time) = (books, time);
        signals.Subscribe<PlayerStorageCollectSignal>(books.Gather);
        signals.Subscribe<PlayerStorageUnloadSignal>(books.Unload);
        signals.Subscribe<PlayerRespawnSignal>(signal =>
        {
            // A premium respawn keeps the load.
            if (!signal.Premium) books.Unload();
        });
        signals.Subscribe<ExperienceSignal>(books.Learn);
        signals.Subscribe<MissionClaimSignal>(signal => books.Claim(signal.MissionIDType));
        signals.Subscribe<ResourceSignal>(signal => Pay(signal.ResourceType, signal.Value, isExact: false));
        signals.Subscribe<BonusResourceSignal>(signal => books.Pay(signal.ResourceType, signal.Value));
        signals.Subscribe<ResourcesSignal>(signal =>
        {
            foreach (var (resource, amount) in signal.Resources) Pay(resource, amount, signal.IsExact);
        });
        signals.Subscribe<BonusResourcesSignal>(signal =>
        {
            foreach (var (resource, amount) in signal.Resources) books.Pay(resource, amount);
        });

        // Amounts are boosted here unless marked exact. The bonus signals bypass this and book
        // their value as it is.
        void Pay(ResourceTypeEnum resource, double amount, bool isExact) => books.Pay(resource, isExact ? amount : boosters.Boost(resource, amount));
    }

    public TickStage Stage => TickStage.End;

    /// <summary>
    /// A paused tick still records changes, but doesn't advance the clock of the books.
    /// </summary>
    public void Run() => _books.EndTick(isPaused: _time.IsPaused);
}

/// <summary>Adds books to a game. They continue when the game is started again.</summary>
internal sealed class BookkeeperInstaller(Books books) : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Given(books);
        bind.Single<Bookkeeper>();
    }
}
