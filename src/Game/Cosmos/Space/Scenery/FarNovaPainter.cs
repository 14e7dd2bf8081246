namespace Quenvell.Game;

/// <summary>
/// Draws stars that explode far below the player from time to time. They keep away from the player's regions, where they
/// would look like the player's own stars.
/// </summary>
public sealed class FarNovaPainter(RenderAssets assets)
{
    private const float SecondsApart = 80;
    private const float Seconds = 18;
    private const float Depth = 5000;
    private const float ShellRadius = 260;

    /// <summary>Distance from the centre of the picture, where the pilot would cover the explosion.</summary>
    private const float Aside = 1700;

    /// <summary>Part of the time in which the star only gets brighter.</summary>
    private const float Flare = 0.06f;

    // No star explodes within this distance of a region, which includes all of its stars. Beyond it, explosions fade in.
    private const float ClearOfRegions = 1700;
    private const float Fading = 300;

    private static readonly Vector3 Light = new(0.75f, 0.85f, 1.3f);

    private readonly Material _star = assets.Material("Stars/FarStar");
    private readonly Material _shell = assets.Material("Stars/FarExplosion");
    private readonly RareSight _sight = new(SecondsApart, Seconds);

    /// <param name="strength">From 0 to 1.</param>
    public void Draw(Frame frame, RegionLights lights, float strength)
    {
        if (_sight.At(frame) is not { } part) return;
        var view = frame.View;
        var (up, right) = MathF.SinCos(SeededRandom.PartOf(_sight.Own) * MathF.Tau);
        var place = _sight.Middle + (view.Right * (1.7f * right) + view.Forward.Flat().Direction() * up) * Aside;
        var at = place + view.Forward * (Depth / -view.Forward.Y); // Farther along the line of sight, so that the star keeps its place in the picture.
        if (new Ray(view.Position, at - view.Position).AtHeight(0) is not { } before) return;
        var light = strength * Math.Clamp((lights.FindNearest(before).Way - ClearOfRegions) / Fading, 0, 1);
        if (light <= 0) return;
        var bright = part < Flare ? part / Flare : MathF.Exp((Flare - part) * 7);
        frame.Add(_star, Instance.Sprite(at, 20 + 60 * bright, Light, 1.6f * bright * light, 0, new Vector4(1.4f, 0, 0, 0)));
        if (part < Flare) return;
        var age = (part - Flare) / (1 - Flare);
        var grown = 1 - MathF.Pow(1 - age, 2.4f);
        var look = new Vector4(age, SeededRandom.PartOf(_sight.Own + 1), 0, 0);
        frame.Add(_shell, Instance.Sprite(at, 30 + ShellRadius * grown, Vector3.One, (0.9f - 0.3f * age) * light, 0, look));
    }
}
