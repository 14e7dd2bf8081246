/*
 * Connects flight, swarm and painters into one scene. Tick moves the flight first, because swarm,
 * pilot, wake, trail and camera all follow its new place. Draw blends the pilot between the last
 * two ticks and passes the results to the painters.
 */
namespace Quenvell.Screens;

/// <summary>Feeds the painters with a flight through the plasma.</summary>
internal sealed class PlasmaShowcase(
    Stage stage,
    Flight flight,
    ParticleSwarm swarm,
    GroundPainter ground,
    MotePainter motes,
    ParticlePainter particles,
    SingularityPainter singularity,
    PilotPainter pilot,
    CollectionRingPainter ring) : IInitializable, ITickable, IDrawSource
{
    /// <summary>
    /// Ring and beams use the full radius, but the swarm catches only within 0.8 of it, at 13.2, so
    /// particles further out get a beam before they can be caught.
    /// </summary>
    private const float CollectRadius = 16.5f;
    private const int MostBeams = 10;

    private static readonly Vector3 Portal = Flight.Ground(-34, 33);

    // The pilot stands a little below the middle of the picture.
    private static readonly Vector3 LookAhead = Flight.Ground(0, 12);

    private static readonly Vector3 Up = new(0, 10, 0);

    private readonly PilotMotion _motion = new();
    private readonly GroundLamp[] _lamps = new GroundLamp[4];
    private CameraRig _rig = null!;

    public void Initialize()
    {
        var camera = new Camera();
        stage.Add(camera);
        stage.Add(this);
        _rig = new CameraRig(camera) { Target = flight.Place + LookAhead };
        // Rig, pilot and wake are set straight to the start, so that none of them has to catch up
        // in the first pictures.
        _rig.Jump();
        _motion.Jump(flight.Place + Up);
        ground.Wake.Clear(flight.Place);
        swarm.Scatter(flight.Place, Portal);
    }

    public void Tick()
    {
        flight.Tick();
        swarm.Tick(flight.Place, CollectRadius);
        _motion.Tick(flight.Place + Up, flight.Velocity);
        ground.Wake.Tick(flight.Place, GameTime.TickSeconds);
        pilot.Trail.Tick(PilotPainter.TrailStart(_motion.Now));
        // Full strength of 0.8 comes at a speed of 60; at 30 it is 0.4.
        pilot.Trail.Strength = Math.Clamp(flight.Velocity.Length() / 60, 0, 1) * 0.8f;
        _rig.Target = flight.Place + LookAhead;
        _rig.Tick(GameTime.TickSeconds);
        stage.Values.Set("_PlayerWorldPosition", new Vector4(flight.Place, 1));
    }

    public void Draw(Frame frame)
    {
        // The motion is tracked 10 above the ground, so Up is taken off again for the lamp, ring
        // and beams.
        var place = Vector3.Lerp(_motion.Before.Place, _motion.Now.Place, frame.Part) - Up;
        _lamps[0] = SingularityPainter.Lamp(Portal);
        _lamps[1] = PilotPainter.Lamp(place);
        _lamps[2] = new GroundLamp(Flight.Ground(63, 63), 21, new Vector3(1.2f, 0.3f, 0.5f));
        _lamps[3] = new GroundLamp(Flight.Ground(-91, -21), 21, new Vector3(0.9f, 0.25f, 0.9f));
        ground.Draw(frame, _lamps);
        motes.Draw(frame);
        singularity.Draw(frame, Portal);
        particles.Draw(frame, swarm.Particles);
        pilot.Draw(frame, _motion.Before, _motion.Now);
        ring.Draw(frame, place, CollectRadius);
        DrawBeams(frame, place);
    }

    private void DrawBeams(Frame frame, Vector3 place)
    {
        var beams = 0;
        foreach (ref readonly var particle in swarm.Particles)
        {
            var to = ParticlePainter.Float(particle, frame.Part);
            // Measured flat, so a particle's height does not count.
            var distance = new Vector2(to.X - place.X, to.Z - place.Z).Length();
            // The counter rises only for particles within the radius, since || stops early. The
            // first ten in array order get beams, not the nearest ten.
            if (distance > CollectRadius || beams++ >= MostBeams) continue;
            // Beams fade over the last two units: 0.55 up to a distance of 14.5, 0.275 at 15.5,
            // nothing at the edge.
            var strength = 0.55f * Math.Clamp((CollectRadius - distance) / 2, 0, 1);
            ring.DrawBeam(frame, place + new Vector3(0, 8, 0), to, particles.ColourOf(particle.Kind), strength);
        }
    }
}
