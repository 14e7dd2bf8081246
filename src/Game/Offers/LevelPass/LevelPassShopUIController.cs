namespace Quenvell.UI;

/// <summary>Button that opens the level pass. It appears with the first level, and has a mark while a reward waits.</summary>
public sealed class LevelPassShopUIController : SceneComponent
{
    [Content] private readonly SceneObject _exclamationMark = null!;

    [Service] private readonly LevelPassManager _levelPass = null!;
    [Service] private readonly ExperienceManager _experience = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _signalBus.Subscribe<ClaimLevelPassSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<LevelUpSignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    private void Refresh()
    {
        Object.Active = _experience.CurrentPlayerLevel > 0;
        _exclamationMark.Active = _levelPass.IsAnyReady;
    }
}
