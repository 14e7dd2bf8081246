namespace Corvamere.Engine;

/// <summary>Lets a widget that moves by itself take part in every tick while it is shown.</summary>
internal sealed class Ticker : SceneComponent
{
    protected override void Updated() => ((Widget)Object).Tick();
}
