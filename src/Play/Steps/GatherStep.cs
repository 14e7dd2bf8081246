namespace Quenvell.Play;

/// <summary>Flies to the nearest particle again and again, until the time is over or the storage is full.</summary>
internal sealed class GatherStep(double seconds, ResourceTypeEnum resource = ResourceTypeEnum.None) : IPlayStep
{
    private int _left = (int)(seconds * GameTime.TicksPerSecond);

    public bool IsDone(Playthrough play)
    {
        var particle = play.View.FindParticle(resource);
        var isDone = _left-- <= 0 || play.View.Number("free storage") == 0 || (particle is null && resource != ResourceTypeEnum.None);
        play.Steer(isDone || particle is null ? Vector2.Zero : play.View.StickTowards(particle.Value));
        return isDone;
    }
}
