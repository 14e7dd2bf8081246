/*
 * Lays out three sizes of each particle kind once, in the field initializer, and draws that same
 * array in every frame. Both positions of a particle are equal, so nothing moves.
 */
namespace Quenvell.Screens;

/// <summary>Arranges the particles in rows, with the smaller ones of each kind behind it.</summary>
internal sealed class ParticlesShowcase(Stage stage, GroundPainter ground, ParticlePainter painter, ParticleLooks looks) : IInitializable, IDrawSource
{
    private const int Columns = 8;
    private const float Gap = 14;

    private readonly DrawnParticle[] _particles = [.. looks.Kinds.Keys.Order().SelectMany((kind, i) =>
    {
        // Centres eight columns around zero: i = 0 lands at -49 across and 22.4 up, i = 8 one row
        // lower at 0.
        var place = Ground.At((i % Columns - (Columns - 1) / 2f) * Gap, (1 - i / Columns) * Gap * 1.6f);
        return new[] { (0f, 1f), (5f, 0.6f), (8f, 0.4f) }.Select((size, n) =>
        {
            var at = place + Ground.At(0, size.Item1);
            // With n below 8 the ids stay unique.
            return new DrawnParticle(i * 8 + n, kind, at, at, size.Item2);
        });
    })];

    public void Initialize()
    {
        var camera = new Camera();
        stage.Add(camera);
        stage.Add(this);
        new CameraRig(camera) { Distance = 150 }.Jump();
    }

    public void Draw(Frame frame)
    {
        ground.Draw(frame, []);
        painter.Draw(frame, _particles);
    }
}
