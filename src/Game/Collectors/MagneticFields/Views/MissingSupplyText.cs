namespace Quenvell.UI;

/// <summary>Shows how much a storage still needs. While the player fills it, the number runs down. At zero, the next storage begins.</summary>
public sealed class MissingSupplyText : WidgetComponent<Label>
{
    private const double SecondsToRun = 2;

    [Service] private readonly GameTime _time = null!;

    private (int Missing, int Capacity)? _storage;
    private (int From, int To) _run;
    private double _begin = double.NegativeInfinity;
    private int? _written;

    /// <summary>Shows the next number at once, since it belongs to another field.</summary>
    public void Restart() => _storage = null;

    public void Show(int missing, int capacity)
    {
        if (_storage == (missing, capacity)) return;
        var (before, now) = (_written ?? 0, _time.Elapsed);
        // A higher number than before belongs to the next storage. The last one was filled.
        (_run, _begin) = _storage?.Capacity == capacity ? ((before, missing > before ? 0 : missing), now) : (default, double.NegativeInfinity);
        _storage = (missing, capacity);
        Write();
    }

    protected override void Updated() => Write();

    private void Write()
    {
        if (_storage is not { Missing: var missing }) return;
        var part = (_time.Elapsed - _begin) / SecondsToRun;
        var number = part < 1 ? (int)Math.Round(double.Lerp(_run.From, _run.To, part)) : missing;
        if (number == _written) return;
        _written = number;
        Widget.Text = $"{number}";
    }
}
