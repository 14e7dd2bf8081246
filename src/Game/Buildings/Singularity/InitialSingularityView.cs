/*
 * Draws the singularity entity and keeps its hum in step with whether that entity exists. Draw and
 * Updated each look up the singleton afresh, so nothing here holds on to an entity that a layer
 * change could remove. Only the last known presence is remembered, for the sound.
 */
namespace Quenvell.Game;

/// <summary>Shows the initial singularity and plays its hum. In space, a black hole replaces it.</summary>
public sealed class InitialSingularityView : DrawnComponent
{
    [Service] private readonly World _world = null!;
    [Service] private readonly SingularityPainter _painter = null!;
    [Service] private readonly GroundLights _lights = null!;
    [Service] private readonly GameECSViewsManager _views = null!;

    private AudioSource _hum = null!;
    private bool _isThere;

    public override void Draw(Frame frame)
    {
        var singularity = _world.Singleton<InitialSingularityComponentData>();
        if (!singularity.Exists || _views.IsInSpace) return;
        ref readonly var place = ref _world.Get<Transform>(singularity.Entity);
        _painter.Draw(frame, place.Position, place.Scale);
        _lights.Add(SingularityPainter.Lamp(place.Position));
    }

    protected override void Created() => _hum = Object.Get<AudioSource>()!;

    protected override void Updated()
    {
        var isThere = _world.Singleton<InitialSingularityComponentData>().Exists;
        // Play and Stop run only when presence changes, so the hum isn't restarted at each update.
        if (isThere == _isThere) return;
        _isThere = isThere;
        if (isThere) _hum.Play();
        else _hum.Stop();
    }

    protected override void Disabled()
    {
        base.Disabled();
        // Forgetting the presence makes the next update after re-enabling count as a change, which
        // starts the hum again if the singularity still exists.
        _isThere = false;
    }
}
