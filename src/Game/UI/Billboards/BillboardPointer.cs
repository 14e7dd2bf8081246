namespace Quenvell.UI;

/// <summary>
/// Shows what the billboard stands over: it slides along the lower edge when that had to step aside, and is gone when it would point past it all the same.
/// </summary>
public sealed class BillboardPointer : SceneComponent
{
    /// <summary>How far it slides, in units of the canvas.</summary>
    internal const float Reach = 94;

    /// <summary>It fades on this way beyond that.</summary>
    private const float From = 50, To = 90;

    private Pin? _pin;

    protected override void Started() => _pin = Object.GetInParents<Pin>();

    protected override void Updated()
    {
        if (_pin is null) return;
        var slide = Math.Clamp(-_pin.Sideways, -Reach, Reach);
        Object.Position = new Vector3(slide, 0, 0);
        ((Widget)Object).Alpha = Math.Clamp((To - new Vector2(_pin.Sideways + slide, _pin.Aside.Y).Length()) / (To - From), 0, 1);
    }
}
