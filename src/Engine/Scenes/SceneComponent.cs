namespace Corvamere.Engine;

/// <summary>
/// Behaviour of a scene object. The calls are, in order: Created, Enabled, Started, Updated in each tick, Disabled, Destroyed. Created is called when the
/// object is made, even if it is hidden. All new components have their services then. Started is called before the first update.
/// </summary>
public abstract class SceneComponent
{
    private Lifetime? _whileEnabled;

    public SceneObject Object { get; internal set; } = null!;

    /// <summary>Whether the component has been created, and its object and all parents are active.</summary>
    public bool IsEnabled { get; private set; }

    internal bool IsStarted { get; private set; }

    /// <summary>For waits, tweens and subscriptions that end when the component is hidden or destroyed.</summary>
    protected Lifetime WhileEnabled
    {
        get
        {
            _whileEnabled ??= new Lifetime();
            if (Object is { Destroyed: true }) _whileEnabled.End();
            return _whileEnabled;
        }
    }

    protected virtual void Created() { }

    protected virtual void Enabled() { }

    protected virtual void Started() { }

    protected virtual void Updated() { }

    /// <summary>Called after all updates, waits, tweens and world systems of the tick.</summary>
    protected virtual void LateUpdated() { }

    protected virtual void Disabled() { }

    protected virtual void Destroyed() { }

    internal void Create() => Created();

    internal void Enable()
    {
        if (IsEnabled) return;
        IsEnabled = true;
        Enabled();
    }

    internal void Update()
    {
        if (!IsStarted)
        {
            IsStarted = true;
            Started();
            if (!IsEnabled) return;
        }

        Updated();
    }

    internal void LateUpdate()
    {
        if (IsStarted) LateUpdated();
    }

    internal void Disable()
    {
        if (!IsEnabled) return;
        IsEnabled = false;
        _whileEnabled?.End();
        _whileEnabled = null;
        Disabled();
    }

    internal void Destroy()
    {
        _whileEnabled?.End();
        Destroyed();
    }
}
