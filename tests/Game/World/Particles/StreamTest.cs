/*
 * Checks how many particles a flight along a stream gathers, and how single quarks follow a
 * passing or calling player. Sweep and the passing test use Fly, which moves the camera in each
 * tick so that the player follows a given way at the speed of the slowest pilot. The constructor
 * listens for collected resources and adds them to _gathered, which Sweep resets and returns.
 */
namespace Quenvell.Tests;

public sealed class StreamTest : IDisposable
{
    private const float SlowestPilot = 80, Seconds = 2;

    private readonly PlayerInWorld _flight = new();
    private int _gathered;

    /// <summary>
    /// Empties the storage after each signal, so that a sweep counts what it meets and not what
    /// fits in.
    /// </summary>
    public StreamTest() => _flight.Game.Get<SignalBus>().Subscribe<PlayerStorageCollectSignal>(signal =>
    {
        _gathered += signal.Resources.Values.Sum();
        _flight.Game.Get<PlayerStorageManager>().UnloadPlayerStorage();
    });

    private float Reach => _flight.Game.Get<UpgradesManager>().GetUpgradeValue(UpgradeTypeEnum.CollectRadius);

    public void Dispose() => _flight.Dispose();

    [Fact]
    public void A_sweep_along_a_stream_fills_the_first_storage_whenever_it_begins()
    {
        // Tries places 10 apart in rows of 32, from (-125, -125) on: number 33 is at (-115, -115).
        // First throws when no place is open, so the test cannot pass without a sweep.
        var start = Enumerable.Range(0, 1000).Select(static i => new Vector3(i % 32 * 10 - 125, 0, i / 32 * 10 - 125)).First(IsOpen);
        Assert.InRange(Sweep(start), 30, 80);

        Refill();
        _flight.Game.Play(60);
        Assert.InRange(Sweep(start), 30, 80);

        _flight.Game.Do(() => _flight.Game.Get<PlayableAreaManager>().SetStructureLevel(7));
        Refill();
        Assert.InRange(Sweep(start), 100, 250); // A larger universe is denser.

        void Refill()
        {
            // Going far away and back replaces the tiles and their particles, so the next sweep
            // does not find the gaps of the last one.
            _flight.Game.MoveTo(new Vector2Int(20, 20));
            _flight.Game.MoveTo(default);
        }
    }

    [Fact]
    public void A_player_who_flies_past_draws_quarks_along_and_those_left_behind_return()
    {
        // The way passes at 1.6 times the collect radius, near enough to draw the quark along but
        // too far to collect it.
        var (middle, aside) = (new Vector3(100, 0, 0), new Vector3(0, 0, 1.6f * Reach));
        var quark = PutQuark(middle, middle + aside - new Vector3(80, 0, 0));
        var before = PlaceOf(quark);

        // The flight covers 80 * 2 = 160, from x = 20 to x = 180, with the quark halfway at 100.
        Fly(middle + aside - new Vector3(80, 0, 0), static _ => Vector3.UnitX);
        Assert.True(Vector3.Distance(before, PlaceOf(quark)) > 2);

        _flight.Game.Play(15);
        // The figure has a distance of 4, so the quark must be back on it, wherever it was drawn.
        Assert.Equal(4, Vector3.Distance(middle, PlaceOf(quark)), 1f);
    }

    [Fact]
    public void Quarks_come_from_afar_to_a_resting_player_when_they_are_called()
    {
        var middle = new Vector3(100, 0, 0);
        var quark = PutQuark(middle, middle + new Vector3(0, 0, 3 * Reach));
        _flight.Game.Play(2);
        // Without a call the quark stays, which shows that the call below is what brings it.
        Assert.True(_flight.World.Has<ParticleComponentData>(quark));

        _flight.Game.Get<SlipstreamSystem>().Call(5 * Reach, 1.6);
        _flight.Game.Play(2);
        Assert.False(_flight.World.Has<ParticleComponentData>(quark));
    }

    /// <summary>Adds the only quark in the layer, and puts the player out of its reach.</summary>
    private Entity PutQuark(Vector3 middle, Vector3 player)
    {
        // Removal is requested before the new quark is put in, so that it cannot take that one
        // along.
        _flight.World.Commands(PlaybackPoint.BeginSimulation).DestroyAll<ParticleComponentData>();
        _flight.FlyTo(player);
        _flight.Put(ParticleTypeEnum.QuarkRed, middle, 1);
        _flight.Game.Tick();
        var quark = default(Entity);
        foreach (var only in _flight.World.Query<ParticleComponentData>().Without<HotSpotParticleComponentData>().InOrder()) quark = only;
        // With a Turn of 0 the quark does not circle, so its movement comes from the player.
        _flight.World.Add(quark, new FigureComponentData(middle, Distance: 4, Turn: 0, Reach: 4, Shells: 0));
        return quark;
    }

    private Vector3 PlaceOf(Entity particle) => _flight.World.Get<Transform>(particle).Position;

    /// <summary>Returns whether the way along the stream stays within the new tiles and away from the singularity.</summary>
    private static bool IsOpen(Vector3 place)
    {
        // Takes the steps that Fly will take with Along, so the whole way is known to be open
        // before the sweep.
        for (var i = 0; i < Seconds * GameTime.TicksPerSecond; i++)
        {
            // (35, 35) is the middle of tile 0. Five tiles reach 175 to each side of it, so 160
            // keeps the pilot 15 within them.
            if (!ParticleStream.At(place).TakesIn || place.Length() < 50 || MathF.Max(MathF.Abs(place.X - 35), MathF.Abs(place.Z - 35)) > 160) return false;
            place += Along(place) * SlowestPilot / GameTime.TicksPerSecond;
        }

        return true;
    }

    /// <summary>
    /// Follows the stream and steers back towards its line: an Away of 5 takes half of Across off
    /// the way. The pattern matches in each case and just gives the stream a name.
    /// </summary>
    private static Vector3 Along(Vector3 place) =>
        ParticleStream.At(place) is var stream ? (stream.Way - stream.Across * stream.Away * 0.1f).Direction() : default;

    private int Sweep(Vector3 place)
    {
        _flight.FlyTo(place);
        // Reset after FlyTo, so that what was collected on the way to the start is not counted.
        _gathered = 0;
        Fly(place, Along);
        return _gathered;
    }

    private void Fly(Vector3 place, Func<Vector3, Vector3> way)
    {
        for (var i = 0; i < Seconds * GameTime.TicksPerSecond; i++)
        {
            place += way(place) * SlowestPilot / GameTime.TicksPerSecond;
            // The camera is what can be moved, and the player is offset from its centre. Taking
            // off this offset puts the player at place.
            var centre = place - PlayerCharacterMovementSystem.FromCameraCenter.Flat();
            _flight.Game.Do(() => _flight.Game.Get<CameraModel>().InvokeSetCameraPosition(centre, 0));
            _flight.Game.Tick();
        }
    }
}
