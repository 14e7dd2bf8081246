namespace Quenvell.UI;

/// <summary>A picture of a field with some particles.</summary>
public sealed class FieldPortrait : Portrait
{
    private const float Radius = 8;
    private const int Particles = 9;

    private static readonly ParticleTypeEnum[] Quarks = [ParticleTypeEnum.QuarkRed, ParticleTypeEnum.QuarkGreen, ParticleTypeEnum.QuarkBlue];

    [Service] private readonly GravityFieldPainter _gravity = null!;
    [Service] private readonly MagneticFieldPainter _magnetic = null!;
    [Service] private readonly ParticlePainter _particles = null!;
    [Service] private readonly GameECSViewsManager _views = null!;


    public FieldPortrait()
    {
        Distance = 52;
        Pitch = 40;
        FieldOfView = 26;
    }

    public HotSpotFieldTypeEnum FieldType { get; set; }

    public override void Draw(Frame frame)
    {
        var isAtom = _views.CurrentLayerType == LayerTypeEnum.Atom;
        if (FieldType == HotSpotFieldTypeEnum.Gravity) _gravity.Draw(frame, Vector3.Zero, Radius, new FieldLook(Fill: 1));
        else _magnetic.Draw(frame, _views.CurrentLayerType, Vector3.Zero, Radius, new FieldLook(Fill: 1, frame.Clock * 0.1f % 1, Work: 1));
        for (var i = 0; i < Particles; i++)
        {
            var kind = (FieldType, isAtom) switch
            {
                (HotSpotFieldTypeEnum.Magnetic, false) => ParticleTypeEnum.Nucleon,
                (HotSpotFieldTypeEnum.Magnetic, true) => ParticleTypeEnum.Hydrogen,
                (_, true) => ParticleTypeEnum.Electron,
                _ => Quarks[i % Quarks.Length],
            };
            var own = SeededRandom.PartOf(i);
            var (sin, cos) = MathF.SinCos(frame.Clock * 0.4f + i * MathF.Tau / Particles + own);
            _particles.DrawFlying(frame, kind, new Vector3(cos, 0.2f, sin) * (Radius * (0.55f + 0.35f * own)), 0.8f, i);
        }
    }
}
