namespace Corvamere.Benchmarks;

/// <summary>Records when a new player unloads, buys upgrades and reaches levels. Times are in seconds since the start of play.</summary>
internal sealed class FirstMinutes
{
    private readonly List<double> _unloads = [], _upgrades = [], _levels = [];

    /// <param name="seed">Each seed gives a different player.</param>
    /// <param name="seconds">Duration of play.</param>
    /// <param name="hesitation">Hesitation of a clumsy player in seconds, or 0.</param>
    public FirstMinutes(uint seed, double seconds, LayerTypeEnum layer = LayerTypeEnum.QGP, float hesitation = 0)
    {
        using var game = new OpenedGame();
        game.Host.TicksEachPicture = 60;
        var view = new PlayView(game.Application);
        var time = game.Application.Get<GameTime>();
        var signals = game.Application.Get<SignalBus>();
        game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        if (layer != LayerTypeEnum.QGP) game.Fire(GameECSViewSignal.For(layer));

        var start = time.Elapsed;
        var player = new CasualPlayer(seed, hesitation);
        signals.Subscribe<PlayerStorageUnloadSignal>(() => _unloads.Add(time.Elapsed - start));
        signals.Subscribe<UpgradeElementItemSignal>(() => _upgrades.Add(time.Elapsed - start));
        signals.Subscribe<LevelUpSignal>(() => _levels.Add(time.Elapsed - start));
        while (time.Elapsed < start + seconds)
        {
            game.Host.Give(new InputEvent(InputEventKind.Stick, Amount: player.Steer(view)));
            game.Tick();
        }

        LongestWait = LongestGap([0, .. _upgrades.Concat(_levels).Order(), seconds]);
        LongestTrip = LongestGap([0, .. _unloads, seconds]);
    }

    public double FirstUnload => _unloads[0];

    public double FirstUpgrade => _upgrades[0];

    public double FirstLevel => _levels[0];

    /// <summary>Longest time between two upgrades or levels.</summary>
    public double LongestWait { get; }

    /// <summary>Longest time between two unloads.</summary>
    public double LongestTrip { get; }

    /// <summary>Average time between two unloads.</summary>
    public double UsualTrip => _unloads[^1] / _unloads.Count;

    public int Unloads => _unloads.Count;

    private static double LongestGap(double[] moments) => moments.Zip(moments.Skip(1), static (before, after) => after - before).Max();
}
