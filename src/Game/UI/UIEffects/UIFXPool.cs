namespace Quenvell.UI;

/// <summary>Effects of one kind that can be used again. The pool creates more if needed, and destroys those for which it has no room afterwards.</summary>
internal sealed class UIFXPool
{
    private readonly UIFXSO _configuration;
    private readonly Func<Burst> _make;
    private readonly Stack<Burst> _idle = [];

    public UIFXPool(UIFXSO configuration, Func<Burst> make)
    {
        (_configuration, _make) = (configuration, make);
        while (_idle.Count < configuration.PoolAmount) _idle.Push(Make());
    }

    public Burst Take()
    {
        var burst = _idle.TryPop(out var idle) ? idle : Make();
        burst.Active = true;
        return burst;
    }

    private Burst Make()
    {
        var burst = _make();
        burst.Active = false;
        burst.Finished += () => Return(burst);
        return burst;
    }

    private void Return(Burst burst)
    {
        burst.Active = false;
        if (_idle.Count < _configuration.PoolAmount) _idle.Push(burst);
        else burst.Destroy();
    }
}
