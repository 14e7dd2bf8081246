/*
 * Draws a scene of ground, motes, singularity, particles and pilot many times and checks that no
 * frame allocates memory. Painters binds the Scene into the game, the test adds it to the stage
 * beside a camera, and each Gather then leads to Scene.Draw. What the painters need is made once
 * with the Scene, outside the measured frames.
 */
namespace Quenvell.Tests;

/// <summary>Draws the plasma without a display.</summary>
public sealed class PlasmaPictureTest : IDisposable
{
    private readonly PlayedGame _game = new(new Painters());

    [Fact]
    public void A_steady_picture_allocates_nothing()
    {
        var scene = _game.Get<Scene>();
        _game.Do(() =>
            _game.Host.Stage.Add(new Camera { Position = new Vector3(0, 150, 0), Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2) }));
        _game.Host.Stage.Add(scene);

        // Camera and scene were added before, so that only the frames are measured. Time advances
        // by a tick for each frame, as a picture in which time stands still would prove less.
        var allocated = Measure.Allocations(200, () =>
        {
            _game.Host.Stage.Time += GameTime.TickSeconds;
            _game.Host.Stage.Gather(0.5f);
        });
        // A stage that draws nothing allocates nothing either, so this shows that the frames
        // reached the painters.
        Assert.True(scene.WasDrawn);
        Assert.Empty(_game.Log.Warnings);
        Assert.Equal(0, allocated);
    }

    public void Dispose() => _game.Dispose();

    private sealed class Painters : IBindsInstaller
    {
        public void Binds(Bindings bind) => bind.Single<Scene>();
    }

    internal sealed class Scene(RenderAssets assets, ParticlePainter particles) : IDrawSource
    {
        private readonly GroundPainter _ground = new(assets);
        private readonly MotePainter _motes = new(assets);
        private readonly SingularityPainter _singularity = new(assets);
        private readonly PilotPainter _pilot = new(assets);
        private readonly PilotMotion _motion = new();
        /// <summary>
        /// Kept in a field, as an array made within Draw would count as an allocation in each
        /// frame.
        /// </summary>
        private readonly GroundLamp[] _lamps = [SingularityPainter.Lamp(Vector3.Zero)];
        /// <summary>
        /// 400 particles stand in a grid of 20 by 20, 6 apart, and take five kinds in turn. Number
        /// 45 is in column 5 and row 2, at (30, 0, 12).
        /// </summary>
        private readonly DrawnParticle[] _particles = [.. Enumerable.Range(0, 400).Select(i =>
            new DrawnParticle(i, ParticleTypeEnum.QuarkRed + i % 5, new Vector3(i % 20, 0, i / 20) * 6, new Vector3(i % 20, 0, i / 20) * 6))];

        public bool WasDrawn { get; private set; }

        public void Draw(Frame frame)
        {
            _ground.Draw(frame, _lamps);
            _motes.Draw(frame);
            _singularity.Draw(frame, Vector3.Zero);
            particles.Draw(frame, _particles);
            _pilot.Draw(frame, _motion.Before, _motion.Now);
            WasDrawn = true;
        }
    }
}
