namespace Corvamere.Engine;

/// <summary>A component that is seen while it is enabled.</summary>
public abstract class DrawnComponent : SceneComponent, IDrawSource
{
    private Stage _stage = null!;

    public virtual bool ComesLast => false;

    public abstract void Draw(Frame frame);

    internal void Init(Stage stage) => _stage = stage;

    protected override void Enabled() => _stage.Add(this);

    protected override void Disabled() => _stage.Remove(this);
}
