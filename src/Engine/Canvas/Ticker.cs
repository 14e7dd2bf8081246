namespace Corvamere.Engine;

/// <summary>Calls <see cref="Widget.Tick"/> in every tick while the widget is shown.</summary>
internal sealed class Ticker : WidgetComponent
{
    protected override void Updated() => Widget.Tick();
}
