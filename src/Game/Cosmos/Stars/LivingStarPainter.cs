namespace Quenvell.Game;

/// <summary>Draws a star until it explodes. A new star grows within its cloud. When it ignites, it blows the rest of the cloud away.</summary>
public sealed class LivingStarPainter(StarPainter stars, DustCloudPainter dust, TimeProvider clock, GameTime time)
{
    /// <summary>Size at which a new star begins, relative to the final one.</summary>
    private const float Seed = 0.3f;

    /// <summary>How far a star can grow before it ignites, from 0 to 1. The rest happens at once.</summary>
    private const float Ripe = 0.8f;

    private const float SecondsToIgnite = 4;

    /// <summary>Additional brightness of a star that ignites.</summary>
    private const float FirstFlash = 2;

    private readonly Newcomer _ignited = new(time);

    /// <summary>How far the last star that was seen growing had grown.</summary>
    private float _grown = Ripe;

    public void Ignite(string uid) => _ignited.Begin(uid);

    public void Draw(Frame frame, StarData star, float radius)
    {
        if (star.CurrentStarState == StarStateEnum.Build)
        {
            _grown = Ripe * star.GetStateProgress(clock.GetUtcNow());
            DrawGrowing(frame, star, radius, spread: 0);
        }
        else if (_ignited.SecondsOf(star.StarUID) is < SecondsToIgnite and var since)
        {
            DrawGrowing(frame, star, radius, since / SecondsToIgnite);
        }
        else
        {
            stars.Draw(frame, star.StarType, star.StarPosition, radius);
        }
    }

    /// <param name="spread">How far the cloud has been blown away, from 0 to 1.</param>
    private void DrawGrowing(Frame frame, StarData star, float radius, float spread)
    {
        var left = 1 - spread;
        var size = float.Lerp(float.Lerp(Seed, 1, _grown), 1, Ease.BackOut.At(Math.Min(1, 2 * spread)));
        var cloud = DustCloudPainter.AroundStar * (1 - 0.5f * _grown) * (2 - left * left);
        dust.Draw(frame, star.StarPosition, cloud, (1 - _grown) * left * left);
        stars.Draw(frame, star.StarType, star.StarPosition, radius * size, spread > 0 ? FirstFlash * left * left * left : 0);
    }
}
