using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

/// <summary>A player returns several times a day and leaves in every possible way. They must own exactly what was booked.</summary>
public sealed class WeekOfVisitsTest : IDisposable
{
    private const int Visits = 30;

    private readonly Books _books = new();
    private readonly SeededRandom _chance = new(7);
    private readonly ShownInterface _interface;

    public WeekOfVisitsTest()
    {
        _interface = new ShownInterface(new BookkeeperInstaller(_books), new TestBindings(static bind =>
            bind.Given<IProducers>(new Mills(new Mill("free", 900), new Mill("dear", 400, Hydrogen, 90), new Mill("slow", 20_000, Helium, 40)))));
        _books.Begin(Account.Of(Game.View));
    }

    private PlayedGame Game => _interface.Game;

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void After_a_week_of_short_visits_the_wallet_holds_what_the_books_say()
    {
        BuildStrings(LayerTypeEnum.QGP);
        BuildStrings(LayerTypeEnum.Atom);
        for (var visit = 0; visit < Visits; visit++)
        {
            Leave(TimeSpan.FromMinutes(_chance.Below(340)));
            Game.Play(1 + _chance.Below(8));
            foreach (var (resource, amount) in _books.Now.Wallet) Assert.Equal((resource, amount), (resource, Game.Owned(resource)));
        }

        // No more time was paid than has passed.
        Assert.True(Game.Owned(Iron) is > 100 and < 7 * 86_400 * (1 / 900d + 1 / 400d + 1 / 20_000d), $"{Game.Owned(Iron)} iron");
        Assert.True(_books.Now.Spent > 0);
    }

    private void BuildStrings(LayerTypeEnum layer)
    {
        _interface.Signal(GameECSViewSignal.For(layer));
        foreach (var field in Game.Get<GenericFieldsManager>().GetHotSpotWithNeighbours(default, layer).Take(6)) Game.Automate(field);
    }

    private void Leave(TimeSpan away)
    {
        if (_chance.Chance(0.4f))
        {
            Game.Minimise(away);
            return;
        }

        if (_chance.Chance(0.3f)) Game.Restart(away / 2);
        _interface.Game.Restart(away);
        Game.Load(SceneTypeEnum.UI);
    }
}
