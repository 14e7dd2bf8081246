/*
 * Checks that two services of one game are given separate Lifetime objects, and that disposing the
 * application ends them.
 */
namespace Corvamere.Engine.Tests;

public sealed class LifetimeTest
{
    [Fact]
    public void Each_service_has_a_lifetime_of_its_own_that_ends_with_the_game()
    {
        var app = new TestApplication([], new ServicesInstaller());
        Lifetime[] lifetimes = [app.Game.Get<First>().Lifetime, app.Game.Get<Second>().Lifetime];
        // With one shared lifetime this call would end the second service's too, and the next
        // check would fail.
        lifetimes[0].End();
        Assert.False(lifetimes[1].Ended);
        app.Dispose();
        Assert.True(lifetimes[1].Ended);
    }

    private sealed record First(Lifetime Lifetime);

    private sealed record Second(Lifetime Lifetime);

    private sealed class ServicesInstaller : IBindsInstaller
    {
        public void Binds(Bindings bind)
        {
            bind.Single<First>();
            bind.Single<Second>();
        }
    }
}
