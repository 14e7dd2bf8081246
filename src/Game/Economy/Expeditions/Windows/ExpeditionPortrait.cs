/*
 * Draws a small animated scene whose background depends on the expedition. UniverseScouting gets
 * two stars, ExploreAtomLayer a swarm of atoms, and any other value the plasma. The probe is drawn
 * last in each case. All movement is computed from the frame's clock, so no state is carried from
 * one frame to the next.
 */
namespace Quenvell.UI;

/// <summary>Shows the probe at the destination of its expedition: near a star, among atoms, or in the plasma.</summary>
public sealed class ExpeditionPortrait : Portrait
{
    private const float ProbeSize = 8;
    private const int Around = 14;

    private static readonly ParticleTypeEnum[] Atoms = [ParticleTypeEnum.Electron, ParticleTypeEnum.Hydrogen, ParticleTypeEnum.Helium];
    private static readonly ParticleTypeEnum[] Plasma =
        [ParticleTypeEnum.QuarkRed, ParticleTypeEnum.QuarkGreen, ParticleTypeEnum.QuarkBlue, ParticleTypeEnum.Nucleon];

    private static readonly Vector3 Star = new(15, 3, 0);
    private static readonly Vector3 FarStar = new(-2, 7, 22);

    [Service] private readonly JetpackPainter _probe = null!;
    [Service] private readonly ParticlePainter _particles = null!;
    [Service] private readonly StarPainter _stars = null!;

    public ExpeditionPortrait()
    {
        Distance = 52;
        Pitch = 16;
        FieldOfView = 24;
        Every = 3;
    }

    public ExpeditionTypeEnum Expedition { get; set; }

    public override void Draw(Frame frame)
    {
        var time = frame.Clock;
        if (Expedition == ExpeditionTypeEnum.UniverseScouting)
        {
            _stars.Draw(frame, StructureTypeEnum.StarPopulationI, Star, 5);
            _stars.Draw(frame, StructureTypeEnum.StarPopulationIIBlueStraggler, FarStar, 1.6f);
        }
        else
        {
            DrawSwarm(frame, Expedition == ExpeditionTypeEnum.ExploreAtomLayer ? Atoms : Plasma);
        }

        // The probe is turned by 45 degrees and swings about 34 degrees to either side, so it
        // stays between roughly 11 and 79 degrees.
        var sway = Matrix4x4.CreateRotationZ(0.2f) * Matrix4x4.CreateRotationY(MathF.PI / 4 + 0.6f * MathF.Sin(time * 0.6f));
        _probe.Draw(frame, Matrix4x4.CreateScale(ProbeSize) * sway * Matrix4x4.CreateTranslation(0, 0.5f * MathF.Sin(time * 1.3f), 0));
    }

    private void DrawSwarm(Frame frame, ParticleTypeEnum[] kinds)
    {
        for (var i = 0; i < Around; i++)
        {
            // Seeding by index gives a particle the same values in each frame, so it doesn't jump.
            // The offset of 100 exceeds the number of particles and keeps the two series of seeds
            // apart.
            var (own, other) = (SeededRandom.PartOf(i), SeededRandom.PartOf(i + 100));
            // The particles are spread evenly around the circle, about 26 degrees apart, and each
            // is then shifted by its own part. The clock turns them all at the same rate.
            var way = Bearing.At(frame.Clock * 0.3f + i * MathF.Tau / Around + own);
            // For parts from 0 to 1, the distance factor lies between 10 and 17 and the height
            // between -6 and 6. The kinds take turns, so three atoms share the 14 places as 5, 5
            // and 4.
            _particles.DrawFlying(frame, kinds[i % kinds.Length], way * (10 + 7 * own) + new Vector3(0, 12 * other - 6, 0), 0.9f, i);
        }
    }
}
