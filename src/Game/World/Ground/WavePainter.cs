namespace Quenvell.Game;

/// <summary>Draws waves of light that run outwards over the ground and slow down.</summary>
public sealed class WavePainter(RenderAssets assets)
{
    private readonly Material _wave = assets.Material("Ground/Wave");

    /// <param name="colour">Linear colour.</param>
    /// <param name="strength">The usual strength is 1.</param>
    /// <param name="time">Elapsed share of the wave's duration. Nothing is drawn before 0 and after 1.</param>
    public void Draw(Frame frame, Vector3 place, float radius, Vector3 colour, float strength, float time)
    {
        if (time is > 0 and < 1) frame.Lay(_wave, Instance.Mark(place, radius, colour, strength, 1 - (1 - time) * (1 - time)));
    }
}
