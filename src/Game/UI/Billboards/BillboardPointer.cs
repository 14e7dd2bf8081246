namespace Quenvell.UI;

/// <summary>Shows what the billboard stands over, unless that had to step aside and would point past it.</summary>
public sealed class BillboardPointer : SceneComponent
{
    /// <summary>It fades on this way, in units of the canvas.</summary>
    private const float From = 50, To = 90;

    private Pin? _pin;

    protected override void Started() => _pin = Object.GetInParents<Pin>();

    protected override void Updated() => ((Widget)Object).Alpha = _pin is null ? 1 : Math.Clamp((To - _pin.Aside.Length()) / (To - From), 0, 1);
}
