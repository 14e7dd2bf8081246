namespace Quenvell.Game;

/// <summary>Draws the dust between the stars. It passes close to the camera, so that players see how fast they are where there is nothing else.</summary>
public sealed class StardustPainter(RenderAssets assets)
{
    private const int Count = 220;

    /// <summary>Greatest height above and below the plane in which everything moves, relative to the stretch.</summary>
    private const float Height = 0.17f;

    /// <summary>Seconds of movement for which a grain leaves a streak.</summary>
    private const float Exposure = 0.06f;

    /// <summary>Both sizes are relative to the stretch.</summary>
    private const float HalfWidth = 0.0011f;
    private const float LongestStreak = 0.08f;

    /// <summary>Speed at which the dust is brightest, in stretches per second.</summary>
    private const float FullPace = 0.35f;

    private const float AtRest = 0.3f;

    /// <summary>How much longer the streaks are while the camera moves towards a star or away from it.</summary>
    private const float Dive = 3.5f;

    /// <summary>Grains closer to the camera are hidden, since they would be large blots. Relative to the stretch.</summary>
    private const float Nearest = 0.3f;

    /// <summary>
    /// Greatest distance of the camera, relative to the stretch. From farther away the dust would be a patch, and there is enough else to see. It fades before.
    /// </summary>
    private const float Farthest = 1.25f;
    private const float Fading = 0.4f;

    private static readonly Vector3[] Colours = [Light.FromColour(0xBFD8FF), Light.FromColour(0x7FB0FF), Light.FromColour(0xE3B8FF)];

    private readonly Material _dust = assets.Material("Space/Dust");
    private readonly Vector4[] _grains = Scatter();

    /// <param name="stretch">World units after which the grains repeat.</param>
    /// <param name="velocity">Velocity of the camera.</param>
    /// <param name="strength">From 0 to 1.</param>
    public void Draw(Frame frame, float stretch, Vector3 velocity, float strength)
    {
        var view = frame.View;
        var centre = view.FindMiddle() ?? view.Position;
        strength *= Math.Clamp((Farthest - Vector3.Distance(view.Position, centre) / stretch) / Fading, 0, 1);
        if (strength <= 0) return;
        var dive = 1 + (Dive - 1) * Math.Min(1, MathF.Abs(velocity.Y) / (FullPace * stretch));
        var streak = (velocity * (Exposure * dive)).AtMost(LongestStreak * dive * stretch);
        var way = streak.Direction(otherwise: view.Right);
        strength *= float.Lerp(AtRest, 1, Math.Min(1, velocity.Length() / (FullPace * stretch)));
        var strands = frame.Instances(_dust);
        for (var i = 0; i < _grains.Length; i++)
        {
            var grain = _grains[i];
            var place = new Vector3(Around(grain.X * stretch, centre.X, stretch), grain.Y * stretch, Around(grain.Z * stretch, centre.Z, stretch));
            var clear = Math.Min(1, 3 * (Vector3.Distance(place, view.Position) / stretch - Nearest));
            if (clear <= 0 || !view.Sees(place, streak.Length())) continue;
            var colour = Colours[i % Colours.Length];
            var half = HalfWidth * stretch * (0.6f + grain.W);
            var end = place + streak + way * (2 * half); // Without movement, a grain is as long as it is wide.
            strands.Add(Instance.Strand(place, end, half, colour, colour, strength * clear * (0.35f + 0.65f * grain.W)));
        }
    }

    /// <summary>Returns the repetition of a grain that is nearest to the centre.</summary>
    private static float Around(float place, float centre, float stretch) => place + MathF.Round((centre - place) / stretch) * stretch;

    private static Vector4[] Scatter()
    {
        var random = new SeededRandom(11);
        var grains = new Vector4[Count];
        for (var i = 0; i < Count; i++) grains[i] = new Vector4(random.Part(), (2 * random.Part() - 1) * Height, random.Part(), random.Part());
        return grains;
    }
}
