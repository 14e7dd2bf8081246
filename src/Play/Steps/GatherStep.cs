namespace Quenvell.Play;

/// <summary>Always heads for the nearest particle, until the time is over or nothing more goes in.</summary>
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
