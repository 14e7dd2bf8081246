/*
 * Leads the checker through a series of probe answers and counts the signals it sends. Expect sets
 * the answer, plays three seconds at one check a second, and compares the state with the total of
 * both signals since the start.
 */
namespace Quenvell.Tests;

public sealed class InternetCheckerServiceTest
{
    [Fact]
    public void Changes_are_told_once_and_failures_count_as_no_network()
    {
        var probe = new Probe();
        using var game = new PlayedGame(new TestBindings(bind => bind.Given(probe)));
        var lost = game.Listen<InternetConnectionLostSignal>();
        var restored = game.Listen<InternetConnectionRestoredSignal>();
        var checker = game.Get<InternetCheckerService>();
        checker.CheckIntervalSeconds = 1;
        game.Do(checker.StartChecking);
        // The second start must not add a second round of checks.
        game.Do(checker.StartChecking);

        void Expect(Func<bool> answer, bool connected, int told)
        {
            probe.Answer = answer;
            game.Play(3);
            Assert.Equal((connected, told), (checker.IsInternetConnection, lost.Count + restored.Count));
        }

        Expect(() => true, true, told: 0);
        Expect(() => throw new HttpRequestException("No route."), false, told: 1);
        Expect(() => false, false, told: 1);
        Expect(() => true, true, told: 2);
        // Four calls of Expect play 12 seconds, so about 12 questions are due; two rounds at once
        // would ask about 24.
        Assert.InRange(probe.Asked, 11, 13);

        checker.StopChecking();
        // While stopped, the new answer must go unnoticed.
        Expect(() => false, true, told: 2);
        game.Do(checker.StartChecking);
        Expect(() => false, false, told: 3);
    }

    private sealed class Probe : IConnectivityProbe
    {
        public Func<bool> Answer { get; set; } = () => true;

        public int Asked { get; private set; }

        public Task<bool> Ask()
        {
            Asked++;
            return Task.FromResult(Answer());
        }
    }
}
