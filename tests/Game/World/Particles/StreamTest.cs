namespace Quenvell.Tests;

public sealed class StreamTest : IDisposable
{
    private const float SlowestPilot = 80, Seconds = 1.5f;

    private readonly PlayerInWorld _flight = new();
    private int _gathered;

    public StreamTest() => _flight.Game.Get<SignalBus>().Subscribe<PlayerStorageCollectSignal>(signal =>
    {
        _gathered += signal.Resources.Values.Sum();
        _flight.Game.Get<PlayerStorageManager>().UnloadPlayerStorage();
    });

    public void Dispose() => _flight.Dispose();

    [Fact]
    public void A_sweep_along_a_stream_fills_the_first_storage_whenever_it_begins()
    {
        var start = Enumerable.Range(0, 1000).Select(static i => new Vector3(i % 32 * 10 - 125, 0, i / 32 * 10 - 125)).First(IsOpen);
        Assert.InRange(Sweep(start), 30, 70);

        _flight.Game.MoveTo(new Vector2Int(20, 20));
        _flight.Game.MoveTo(default);
        _flight.Game.Play(60);
        Assert.InRange(Sweep(start), 30, 70);
    }

    [Fact]
    public void Who_flies_past_draws_quarks_along_and_those_that_he_misses_find_back()
    {
        var (beside, player) = (new Vector3(100, 0, 0), _flight.Game.Get<UpgradesManager>().GetUpgradeValue(UpgradeTypeEnum.CollectRadius) * 1.6f);
        _flight.World.Commands(PlaybackPoint.BeginSimulation).DestroyAll<ParticleComponentData>();
        _flight.Put(ParticleTypeEnum.QuarkRed, beside, 1);
        _flight.FlyTo(beside + new Vector3(-80, 0, player));
        var quark = default(Entity);
        foreach (var only in _flight.World.Query<ParticleComponentData>().Without<HotSpotParticleComponentData>().InOrder()) quark = only;
        _flight.World.Add(quark, new DanceComponentData(beside, 4, 0));
        var before = _flight.World.Get<Transform>(quark).Position;

        Fly(beside + new Vector3(-80, 0, player), static _ => Vector3.UnitX);
        Assert.True(Vector3.Distance(before, _flight.World.Get<Transform>(quark).Position) > 2);

        _flight.Game.Play(15);
        Assert.Equal(4, Vector3.Distance(beside, _flight.World.Get<Transform>(quark).Position), 1f);
    }

    /// <summary>The way along the stream leads through the new tiles, and not over the singularity.</summary>
    private static bool IsOpen(Vector3 place)
    {
        for (var i = 0; i < Seconds * GameTime.TicksPerSecond; i++)
        {
            if (!ParticleStream.At(place).TakesIn || place.Length() < 50 || MathF.Max(MathF.Abs(place.X - 35), MathF.Abs(place.Z - 35)) > 160) return false;
            place += Along(place) * SlowestPilot / GameTime.TicksPerSecond;
        }

        return true;
    }

    private static Vector3 Along(Vector3 place) =>
        ParticleStream.At(place) is var stream ? (stream.Way - stream.Across * stream.Away * 0.1f).Direction() : default;

    private int Sweep(Vector3 place)
    {
        _flight.FlyTo(place);
        _gathered = 0;
        Fly(place, Along);
        return _gathered;
    }

    private void Fly(Vector3 place, Func<Vector3, Vector3> way)
    {
        for (var i = 0; i < Seconds * GameTime.TicksPerSecond; i++)
        {
            place += way(place) * SlowestPilot / GameTime.TicksPerSecond;
            var centre = place - PlayerCharacterMovementSystem.FromCameraCenter with { Y = 0 };
            _flight.Game.Do(() => _flight.Game.Get<CameraModel>().InvokeSetCameraPosition(centre, 0));
            _flight.Game.Tick();
        }
    }
}
