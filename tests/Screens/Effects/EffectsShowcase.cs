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
        if (time.Tick % 90 == 10) Find<Burst>("Quarks").Play(tweens, _effects.Find("Fountain")!.WorldPosition, Find<Widget>("Goal"));
        if (time.Tick % 90 == 10) Find<Burst>("Confetti").Play(tweens, Find<Widget>("Goal"));
    }

    public void Draw(Frame frame) => ground.Draw(frame, []);

    private T Find<T>(string name) where T : class => (T)(object)_effects.Find(name)!;
}
