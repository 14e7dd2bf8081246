using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

/// <summary>A game in which mills turn hydrogen into iron.</summary>
internal sealed class PlayedMills : IDisposable
{
    private readonly ShownInterface _interface;
    private readonly Mills _mills;

    public PlayedMills(params Mill[] mills)
    {
        _mills = new Mills(mills);
        _interface = new ShownInterface(new TestBindings(bind => bind.Given<IProducers>(_mills)));
        Game.Tick(3);
    }

    public PlayedGame Game => _interface.Game;

    public void Own(int hydrogen) => Game.Fire(new BonusResourceSignal { ResourceType = Hydrogen, Value = hydrogen, IsForceSave = true });

    /// <summary>Starts the cycle of a mill and lets this time pass.</summary>
    public void Begin(string mill, double secondsAgo)
    {
        Game.Do(() => _mills.BeginCycle(mill, _mills.GetCycles().First(cycle => cycle.UID == mill).Seconds, Game.Get<SignalBus>()));
        Game.LetPass(TimeSpan.FromSeconds(secondsAgo));
    }

    /// <summary>Closes the game and starts it again later. The first tick after that belongs to the mills.</summary>
    public void Away(double seconds)
    {
        Game.Restart(TimeSpan.FromSeconds(seconds));
        Game.Load(SceneTypeEnum.UI);
        Game.Tick();
    }

    /// <summary>Seconds until the cycle of a mill ends, or -1 if the mill is idle.</summary>
    public double Left(string mill) => Game.Get<TimeManager>().GetTimeDataByGUIDAndCompletedActionType(mill, _mills.CycleTimer) is { } timer
        ? timer.TimestampEnd - Game.Get<TimeManager>().GetDateTimeNowInSeconds
        : -1;

    public void Dispose() => _interface.Dispose();
}
