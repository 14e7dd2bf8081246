namespace Quenvell.Game;

/// <summary>Shows the initial singularity of the layer.</summary>
internal sealed class InitialSingularityView(World world, Stage stage, SingularityPainter painter, GroundLights lights) : IInitializable, IDisposable, IDrawSource
{
    public void Initialize() => stage.Add(this);

    public void Dispose() => stage.Remove(this);

    public void Draw(Frame frame)
    {
        var singularity = world.Singleton<InitialSingularityComponentData>();
        if (!singularity.Exists) return;
        ref readonly var place = ref world.Get<Transform>(singularity.Entity);
        painter.Draw(frame, place.Position, place.Scale);
        lights.Add(SingularityPainter.Lamp(place.Position));
    }
}
