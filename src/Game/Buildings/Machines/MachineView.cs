namespace Quenvell.Game;

/// <summary>Shows a machine, which gathers speed when it gets work and slows down afterwards.</summary>
public abstract class MachineView : StructureView
{
    private const float SecondsToStart = 1;

    private Machines _machines = null!;
    private GameTime _time = null!;

    /// <summary>How much it works, from 0 to 1.</summary>
    protected float Work { get; private set; }

    /// <summary>Seconds that it has worked.</summary>
    protected float Clock { get; private set; }

    public void Init(Machines machines, GameTime time) => (_machines, _time) = (machines, time);

    protected override void Updated()
    {
        base.Updated();
        var goal = IsBuilt && _machines[Structure].InProduction is not null ? 1 : 0;
        var step = _time.Delta / SecondsToStart;
        Work = Math.Clamp(goal, Work - step, Work + step);
        Clock += _time.Delta * Work;
        if (Work > 0) Run(_time.Delta * Work);
    }

    /// <param name="seconds">The less it works, the slower its time passes.</param>
    protected virtual void Run(float seconds) { }
}
