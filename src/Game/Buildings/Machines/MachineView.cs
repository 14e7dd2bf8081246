namespace Quenvell.Game;

/// <summary>Shows a machine, which speeds up when it gets work and slows down afterwards.</summary>
public abstract class MachineView : StructureView
{
    private const float SecondsToStart = 1;

    [Service] private readonly Machines _machines = null!;
    [Service] private readonly GameTime _time = null!;

    protected bool IsWorking => IsBuilt && _machines[Structure].InProduction is not null;

    /// <summary>How much the machine works, from 0 to 1.</summary>
    protected float Work { get; private set; }

    /// <summary>Seconds of work. They pass more slowly while the machine speeds up or slows down.</summary>
    protected float Clock { get; private set; }

    protected override void Updated()
    {
        base.Updated();
        Work = Work.Toward(IsWorking ? 1 : 0, _time.Delta / SecondsToStart);
        Clock += _time.Delta * Work;
        if (Work > 0) Run(_time.Delta * Work);
    }

    /// <param name="seconds">Seconds of work since the last tick, which pass more slowly while the machine speeds up or slows down.</param>
    protected virtual void Run(float seconds) { }
}
