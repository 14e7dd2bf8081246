namespace Quenvell.Game;

/// <summary>Draws waves of light that run outwards over the ground, and slow down on their way.</summary>
public sealed class WavePainter(RenderAssets assets)
{
    private readonly Material _wave = assets.Material("Ground/Wave");

    /// <param name="frame">The picture.</param>
    /// <param name="place">Where it begins.</param>
    /// <param name="radius">How far it runs.</param>
    /// <param name="colour">Linear light.</param>
    /// <param name="strength">1 is a good one.</param>
    /// <param name="time">The part of its time that has passed. Before 0 and after 1 there is none.</param>
    public void Draw(Frame frame, Vector3 place, float radius, Vector3 colour, float strength, float time)
    {
        if (time is > 0 and < 1) frame.Lay(_wave, Instance.Mark(place, radius, colour, strength, 1 - (1 - time) * (1 - time)));
    }
}
