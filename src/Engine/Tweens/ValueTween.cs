namespace Corvamere.Engine;

/// <summary>Changes one value. If no start is given, the value is read when the tween first moves.</summary>
internal sealed class ValueTween<T>(Lifetime owner, Func<T>? readStart, T start, T end, double seconds, Func<T, T, float, T> mix, Action<T> set)
    : Tween(owner, Ease.QuadOut)
{
    private Func<T>? _readStart = readStart;
    private T _start = start;

    private protected override double Length => seconds;

    private protected override void ShowPart(double part)
    {
        if (_readStart is not null) (_start, _readStart) = (_readStart(), null);
        set(mix(_start, end, (float)part));
    }
}
