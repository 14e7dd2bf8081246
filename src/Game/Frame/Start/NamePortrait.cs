namespace Quenvell.UI;

/// <summary>The game's name in floating letters. Quarks circle in the first one.</summary>
public sealed class NamePortrait : Portrait
{
    [Service] private readonly RenderAssets _assets = null!;

    private const string Name = "OSTRAVANE";

    /// <summary>Height of a letter in world units.</summary>
    private const float Height = 10;

    /// <summary>Largest share of the screen that the name may fill from left to right.</summary>
    private const float Share = 0.95f;

    private const float Gap = 1.35f;

    /// <summary>How much closer A and V stand, since they lean away from each other.</summary>
    private const float Kerning = 2.9f;

    private const float Sway = 0.32f;
    private const float SwaySeconds = 5;

    private static readonly Vector3[] Quarks = [Light.FromColour(0xFF4058), Light.FromColour(0x35F08A), Light.FromColour(0x3F86FF)];
    private static readonly Vector3 Spark = Light.FromColour(0xFFB44D);

    private readonly Mesh[] _letters = new Mesh[Name.Length];
    private readonly float[] _places = new float[Name.Length];
    private Material _solid = null!;
    private Material _ball = null!;
    private Material _glow = null!;

    public NamePortrait()
    {
        Distance = 170;
        Pitch = 4;
        Yaw = 0;
        Middle = Height / 2;
        FieldOfView = 5;
    }

    public override void Draw(Frame frame)
    {
        var time = frame.Clock;
        for (var i = 0; i < Name.Length; i++)
        {
            var wave = MathF.Tau * (time / SwaySeconds - i * 0.09f);
            var place = new Vector3(_places[i], Sway * MathF.Sin(wave), 0);
            frame.Add(_solid, _letters[i], Instance.Model(Matrix4x4.CreateRotationX(0.05f * MathF.Cos(wave)) * Matrix4x4.CreateTranslation(place)));
            if (Name[i] == 'O') DrawQuarks(frame, place + new Vector3(Height / 2, Height / 2, 0), time);
            if (Name[i] == 'A') frame.Add(_ball, Instance.Sprite(place + new Vector3(4.6f, 2.3f, -0.5f), 0.95f, Spark, 0.9f, i));
        }
    }

    protected override void Created()
    {
        base.Created();
        _solid = _assets.Material("Rendering/Solid");
        _ball = _assets.Material("Particles/Ball");
        _glow = _assets.Material("Particles/Glow");
        var end = 0f;
        for (var i = 0; i < Name.Length; i++)
        {
            _letters[i] = _assets.Mesh($"Start/Letter{Name[i]}");
            if (i > 0) end += Name[(i - 1)..(i + 1)] is "AV" or "VA" ? Gap - Kerning : Gap;
            _places[i] = end;
            end += _letters[i].Vertices.Max(static vertex => vertex.Position.X);
        }
        for (var i = 0; i < Name.Length; i++) _places[i] -= end / 2;
    }

    /// <summary>On a narrow screen, the name becomes smaller.</summary>
    protected override void Updated()
    {
        var name = (Widget)Object;
        name.Scale = new Vector3(MathF.Min(1, Share * name.Canvas!.Area.Width / name.Area.Width));
    }

    private void DrawQuarks(Frame frame, Vector3 middle, float time)
    {
        frame.Add(_glow, Instance.Sprite(middle + new Vector3(0, 0, 2), 3, new Vector3(0.4f, 0.2f, 1.1f), 0.35f));
        for (var i = 0; i < Quarks.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Quarks.Length - time * 0.9f);
            frame.Add(_ball, Instance.Sprite(middle + new Vector3(cos, sin, 0) * 1.35f, 1.05f, Quarks[i], 0.6f, i));
        }
    }
}
