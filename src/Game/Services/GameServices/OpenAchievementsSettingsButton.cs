namespace Quenvell.UI;

/// <summary>Makes its button open the achievements.</summary>
public sealed class OpenAchievementsSettingsButton : WidgetComponent<Button>
{
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created() => Widget.Clicked += _signalBus.Fire<ShowAchievementsSignal>;
}
