namespace Corvamere.Engine;

/// <summary>Calls <see cref="Widget.Tick"/> in every tick while the widget is shown.</summary>
internal sealed class Ticker : SceneComponent
{
    protected override void Updated() => ((Widget)Object).Tick();
}
