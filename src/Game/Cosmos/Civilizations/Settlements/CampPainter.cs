namespace Quenvell.Game;

/// <summary>Draws the camp with which a people begins: a few light homes around a fire. Each people has its own style.</summary>
public sealed class CampPainter(RenderAssets assets)
{
    private const int Flames = 9;

    /// <summary>Angle between the top of the planet and the homes, in radians.</summary>
    private const float Away = 0.44f;

    private readonly Material _town = assets.Material("Civilizations/Town");

    /// <summary>A planet would cover lights with the material of other particles.</summary>
    private readonly Material _light = assets.Material("Civilizations/Light");

    private readonly Dictionary<CivilizationTypeEnum, Camp> _camps = new (CivilizationTypeEnum Type, int Homes, float Size, float Sway, Hearth Hearth)[]
    {
        (CivilizationTypeEnum.SulfuricThermobionts, 3, 1.05f, 0, new(0xFF7A1E, 0xFFE04A, Height: 0.52f, Width: 0.05f, Speed: 0.8f)),
        (CivilizationTypeEnum.SodiumHalobionts, 5, 0.78f, 0, new(0xFF5AA8, 0xFFE6F4, Height: 0.24f, Width: 0.16f, Speed: 0.4f)),
        (CivilizationTypeEnum.MethanogenicArchaea, 4, 0.98f, 0.12f, new(0x1ECFB0, 0xB8FFF0, Height: 0.62f, Width: 0.09f, Speed: 0.35f)),
        (CivilizationTypeEnum.NitrateMicrophages, 3, 1.08f, 0.04f, new(0xC832FF, 0xFF9AF0, Height: 0.34f, Width: 0.13f, Speed: 0.6f)),
        (CivilizationTypeEnum.Ferrumcrafters, 4, 0.82f, 0, new(0xFF3A1E, 0xFFD080, Height: 0.44f, Width: 0.30f, Speed: 1.3f)),
        (CivilizationTypeEnum.PhosphoBacteria, 6, 0.70f, 0.06f, new(0x3CE06A, 0xE0FF9A, Height: 0.46f, Width: 0.34f, Speed: 0.22f)),
        (CivilizationTypeEnum.CalciumBuilders, 4, 0.92f, 0, new(0xFFA866, 0xFFF6E0, Height: 0.26f, Width: 0.05f, Speed: 0.6f)),
        (CivilizationTypeEnum.AmmoniaSwarmers, 4, 0.95f, 0.03f, new(0x4A8CFF, 0xE2F0FF, Height: 0.34f, Width: 0.06f, Speed: 0.7f)),
        (CivilizationTypeEnum.SiliconBiofilms, 5, 0.82f, 0.08f, new(0x8A5CFF, 0x8CF4FF, Height: 0.30f, Width: 0.20f, Speed: 0.3f)),
        (CivilizationTypeEnum.SelenoSymbionts, 3, 1.05f, 0, new(0xFF78B0, 0xFFFFFF, Height: 0.36f, Width: 0.10f, Speed: 0.5f)),
    }.ToDictionary(
        static camp => camp.Type, camp => new Camp(assets.Mesh($"Civilizations/{camp.Type}Camp"), camp.Homes, camp.Size, camp.Sway, camp.Hearth));

    /// <param name="size">Relative size of the homes. It shrinks from 1 to 0 as houses replace them.</param>
    /// <param name="built">How much of the camp already stands, from 0 to 1.</param>
    public void DrawHomes(Frame frame, Vector3 planet, float radius, CivilizationTypeEnum type, float size, float built)
    {
        var camp = _camps[type];
        for (var i = 0; i < camp.Homes && size > 0; i++)
        {
            // The homes have different sizes, and some move as if they were floating or breathing.
            var own = camp.Size * size * (1 - 0.10f * (i % 3));
            var height = own * (1 + camp.Sway * MathF.Sin(frame.Clock * 1.6f + 2.1f * i));
            var pose = SettlementPainter.PlaceOn(planet, radius, Away, i * MathF.Tau / camp.Homes, new Vector3(own, height, own) * built);
            frame.Add(_town, camp.Home, Instance.Model(pose, Vector4.One with { W = 0 }));
        }
    }

    /// <summary>Draws the fire in the middle of the camp.</summary>
    public void DrawHearth(Frame frame, Vector3 planet, float radius, CivilizationTypeEnum type, float strength)
    {
        var place = planet + new Vector3(0, radius, 0);
        var size = radius * strength;
        var hearth = _camps[type].Hearth;
        var flicker = 1 + 0.12f * MathF.Sin(frame.Clock * 11) * MathF.Sin(frame.Clock * 7.3f);
        frame.Add(_light, Instance.Sprite(place + new Vector3(0, size * 0.08f, 0), size * 0.50f * flicker, hearth.Flame, 0.38f));
        for (var i = 0; i < Flames; i++)
        {
            var rise = (frame.Clock * hearth.Speed * (1 + 0.4f * SeededRandom.PartOf(i + 20)) + i * 0.618f) % 1;
            var (sin, cos) = MathF.SinCos(frame.Clock * hearth.Speed + i * Bearing.GoldenAngle);
            var at = place + new Vector3(hearth.Width * sin * (0.3f + rise), 0.03f + hearth.Height * rise, hearth.Width * cos * (0.3f + rise)) * size;
            var colour = Vector3.Lerp(hearth.Ember, hearth.Flame, MathF.Sqrt(rise));
            frame.Add(_light, Instance.Sprite(at, size * float.Lerp(0.11f, 0.02f, rise), colour, 1.6f * (1 - rise)));
        }
    }

    private sealed record Camp(Mesh Home, int Homes, float Size, float Sway, Hearth Hearth);

    /// <summary>What burns, bubbles or drifts up in the middle of a camp.</summary>
    private sealed record Hearth(Vector3 Flame, Vector3 Ember, float Height, float Width, float Speed)
    {
        public Hearth(uint flame, uint ember, float Height, float Width, float Speed)
            : this(Light.FromColour(flame), Light.FromColour(ember), Height, Width, Speed)
        {
        }
    }
}
