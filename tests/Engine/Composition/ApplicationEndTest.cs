/*
 * Ends a game in which one of two services throws from Dispose, and checks that the other was
 * still disposed and that the failure was logged as a single error.
 */
namespace Corvamere.Engine.Tests;

public sealed class ApplicationEndTest
{
    [Fact]
    public void A_service_that_fails_at_its_end_does_not_keep_the_others_from_theirs()
    {
        using var app = new TestApplication([], new ServicesInstaller());
        // The order of these two requests matters: if services end in reverse order of building,
        // the failing one goes first and could stop this one from ending.
        var first = app.Game.Get<EndsFirstBuilt>();
        app.Game.Get<FailsAtItsEnd>();

        app.Game.Dispose();

        Assert.True(first.HasEnded);
        Assert.Contains("broken", Assert.Single(app.Log.TakeErrors()));
    }

    private sealed class EndsFirstBuilt : IDisposable
    {
        public bool HasEnded { get; private set; }

        public void Dispose() => HasEnded = true;
    }

    private sealed class FailsAtItsEnd : IDisposable
    {
        public void Dispose() => throw new InvalidOperationException("broken");
    }

    private sealed class ServicesInstaller : IBindsInstaller
    {
        public void Binds(Bindings bind)
        {
            bind.Single<EndsFirstBuilt>();
            bind.Single<FailsAtItsEnd>();
        }
    }
}
