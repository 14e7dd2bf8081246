using Microsoft.Extensions.Logging.Abstractions;
using Quenvell.Data;
using Quenvell.Game;

namespace Corvamere.Benchmarks;

/// <summary>Notes when a new player reaches something, in seconds since he could fly.</summary>
internal sealed class FirstMinutes
{
    private readonly List<double> _unloads = [], _upgrades = [], _levels = [];

    /// <param name="seed">Makes another player.</param>
    /// <param name="seconds">How long he plays.</param>
    /// <param name="layer">Where he plays.</param>
    public FirstMinutes(uint seed, double seconds, LayerTypeEnum layer = LayerTypeEnum.QGP)
    {
        using var host = new HeadlessHost(NullLoggerFactory.Instance) { TicksEachPicture = 60 };
        using var game = new GameSession(host, NullLoggerFactory.Instance, new GameOptions { Beginning = NewGameSO.PastLessons, Installers = [new WithoutIntro()] });
        var (view, time, signals) = (new PlayView(game.Application), game.Application.Get<GameTime>(), game.Application.Get<SignalBus>());
        while (view.Pilot is null) host.Step(game.Tick);
        if (layer != LayerTypeEnum.QGP) game.Application.Run(() => signals.Fire(GameECSViewSignal.For(layer)));

        var (start, player) = (time.Elapsed, new CasualPlayer(seed));
        signals.Subscribe<PlayerStorageUnloadSignal>(() => _unloads.Add(time.Elapsed - start));
        signals.Subscribe<UpgradeElementItemSignal>(() => _upgrades.Add(time.Elapsed - start));
        signals.Subscribe<LevelUpSignal>(() => _levels.Add(time.Elapsed - start));
        while (time.Elapsed < start + seconds)
        {
            host.Give(new InputEvent(InputEventKind.Stick, Amount: player.Steer(view)));
            host.Step(game.Tick);
        }

        LongestWait = LongestGap([0, .. _upgrades.Concat(_levels).Order(), seconds]);
        LongestTrip = LongestGap([0, .. _unloads, seconds]);
    }

    public double FirstUnload => _unloads[0];

    public double FirstUpgrade => _upgrades[0];

    public double FirstLevel => _levels[0];

    /// <summary>Between two upgrades or levels.</summary>
    public double LongestWait { get; }

    /// <summary>Between two unloads.</summary>
    public double LongestTrip { get; }

    public int Unloads => _unloads.Count;

    private static double LongestGap(double[] moments) => moments.Zip(moments.Skip(1), static (before, after) => after - before).Max();

    private sealed class WithoutIntro : IBindsInstaller
    {
        public void Binds(Bindings bind) => bind.Given(new GameStatesSO { SkipIntro = true });
    }
}
