/*
 * Sets up a camera, the ground and the effects, then repeats two bursts. The quarks fly from the
 * fountain in the world to the goal on the screen, while the confetti gets only the goal.
 */
namespace Quenvell.Screens;

/// <summary>Starts a new burst every second and a half.</summary>
internal sealed class EffectsShowcase(Stage stage, GroundPainter ground, Templates templates, Scenes scenes, Tweens tweens, GameTime time)
    : IInitializable, ITickable, IDrawSource
{
    private SceneObject _effects = null!;

    public void Initialize()
    {
        stage.Add(this);
        templates.Create("Camera/GameCamera.xml", scenes.Root);
        _effects = templates.Create("Screens/Effects/Effects.xml", scenes.Root);
        _effects.GetInChildren<ParticleEffect>()!.Play();
    }

    public void Tick()
    {
        // True at ticks 10, 100, 190 and so on.
        if (time.Tick % 90 == 10) _effects.Find<Burst>("Quarks").Play(tweens, _effects.Find("Fountain")!.WorldPosition, _effects.Find<Widget>("Goal"));
        if (time.Tick % 90 == 10) _effects.Find<Burst>("Confetti").Play(tweens, _effects.Find<Widget>("Goal"));
    }

    public void Draw(Frame frame) => ground.Draw(frame, []);
}
