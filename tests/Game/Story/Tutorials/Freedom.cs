namespace Quenvell.Tests;

/// <summary>Records what lessons take from the player.</summary>
internal sealed class Freedom
{
    private readonly PlayedGame _game;
    private readonly Dictionary<string, bool> _taken = [];

    public Freedom(PlayedGame game)
    {
        _game = game;
        Follow<HideLeftMenuSignal>("left menu", signal => signal.HideLeftMenu);
        Follow<HideRightMenuSignal>("right menu", signal => signal.HideRightMenu);
        Follow<IgnoreDamageSignal>("damage", signal => signal.IgnoreDamage);
        Follow<BlockCameraSignal>("camera", signal => signal.IsCameraBlocked);
        Follow<InGameUIInteractableSignal>("buttons", signal => !signal.IsEnabled);
        Follow<TutorialArrowDiegeticSignal>("arrow", signal => signal.IsVisible);
        Follow<SetPlayerArrowDirectionSignal>("way home", signal => signal.IsCustomDirection);
        Follow<HighlightElementSignal>("light", signal => signal.IsHighlighted);
        Follow<BillboardDiegeticsContainerActivateSignal>("billboards", signal => !signal.State);
        Follow<JoystickHideSignal>("joystick", _ => true);
        Follow<JoystickShowSignal>("joystick", _ => false);
    }

    /// <summary>The controls that the player can't use now.</summary>
    public string Taken =>
        string.Join(", ", _taken.Where(pair => pair.Value).Select(pair => pair.Key).Concat(_game.Get<GameInputModel>().IsBlocked ? ["input"] : []));

    private void Follow<T>(string what, Func<T, bool> isTaken) => _game.Get<SignalBus>().Subscribe<T>(signal => _taken[what] = isTaken(signal));
}
