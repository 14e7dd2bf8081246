using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>What the window shows until the game can draw: three quarks that circle each other.</summary>
internal static class LoadingPicture
{
    private static readonly Color[] Quarks = [new(255, 64, 88, 255), new(53, 240, 138, 255), new(63, 134, 255, 255)];

    /// <param name="seconds">Seconds since the picture appeared.</param>
    /// <param name="strength">Brightness, where 0 is black.</param>
    public static void Draw(double seconds, float strength)
    {
        var middle = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()) / 2;
        var unit = Math.Min(middle.X, middle.Y) / 14;
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        Raylib.BeginBlendMode(BlendMode.Additive);
        for (var i = 0; i < Quarks.Length; i++)
        {
            var turn = (float)seconds * 2.4f + i * MathF.Tau / 3;
            var place = middle + new Vector2(MathF.Cos(turn), MathF.Sin(turn) * 0.8f) * unit * 1.6f;
            Circle(place, unit * 2.6f, Raylib.Fade(Quarks[i], 0.35f * strength), Raylib.Fade(Quarks[i], 0));
            Circle(place, unit, Raylib.Fade(Quarks[i], strength), Raylib.Fade(Quarks[i], 0.55f * strength));
            Circle(place - new Vector2(unit * 0.3f), unit * 0.5f, Raylib.Fade(Color.White, 0.7f * strength), Raylib.Fade(Color.White, 0));
        }

        Raylib.EndBlendMode();
        Raylib.EndDrawing();
    }

    private static void Circle(Vector2 place, float radius, Color inner, Color outer) =>
        Raylib.DrawCircleGradient((int)place.X, (int)place.Y, radius, inner, outer);
}
