namespace Quenvell.Game;

/// <summary>
/// What a running lesson has taken from the player or put into the world. However it ends, all of that is given back.
/// </summary>
internal sealed class TutorialHold(SignalBus signalBus, TutorialCamera camera, TutorialAdapter world)
{
    private readonly HashSet<TutorialHoldEnum> _held = [];

    public void Begin(TutorialSO tutorial)
    {
        if (tutorial.HideRightMenu) Take(TutorialHoldEnum.RightMenu);
        if (tutorial.HideLeftMenu) Take(TutorialHoldEnum.LeftMenu);
        if (tutorial.IgnoreDamage) Take(TutorialHoldEnum.Damage);
    }

    /// <summary>What the steps themselves take and give.</summary>
    public void Run(TutorialStepCustomActionTypeEnum action)
    {
        switch (action)
        {
            case TutorialStepCustomActionTypeEnum.BlockInput: TakeInput(); break;
            case TutorialStepCustomActionTypeEnum.UnblockInput: GiveInput(); break;
            case TutorialStepCustomActionTypeEnum.UnblockCamera: camera.Release(); break;
            case TutorialStepCustomActionTypeEnum.HideJoystick: Take(TutorialHoldEnum.Joystick); break;
        }
    }

    public void Take(TutorialHoldEnum what)
    {
        if (_held.Add(what)) Switch(what, true);
    }

    public void Give(TutorialHoldEnum what)
    {
        if (_held.Remove(what)) Switch(what, false);
    }

    /// <summary>The player can neither fly nor press anything.</summary>
    public void TakeInput()
    {
        Take(TutorialHoldEnum.Input);
        Take(TutorialHoldEnum.Interface);
    }

    public void GiveInput()
    {
        Give(TutorialHoldEnum.Input);
        Give(TutorialHoldEnum.Interface);
    }

    public void End()
    {
        world.Clear();
        camera.Return();
        signalBus.Fire(new TutorialArrowDiegeticSignal());
        GiveInput();
        foreach (var what in Enum.GetValues<TutorialHoldEnum>()) Give(what);
    }

    private void Switch(TutorialHoldEnum what, bool isTaken)
    {
        switch (what)
        {
            case TutorialHoldEnum.RightMenu: signalBus.Fire(new HideRightMenuSignal { HideRightMenu = isTaken }); break;
            case TutorialHoldEnum.LeftMenu: signalBus.Fire(new HideLeftMenuSignal { HideLeftMenu = isTaken }); break;
            case TutorialHoldEnum.Damage: signalBus.Fire(new IgnoreDamageSignal { IgnoreDamage = isTaken }); break;
            case TutorialHoldEnum.Input: signalBus.Fire(new ChangeInputStateSignal { State = isTaken ? InputStateEnum.Block : InputStateEnum.None }); break;
            case TutorialHoldEnum.Interface: signalBus.Fire(new InGameUIInteractableSignal { IsEnabled = !isTaken }); break;
            case TutorialHoldEnum.Joystick when isTaken: signalBus.Fire<JoystickHideSignal>(); break;
            case TutorialHoldEnum.Joystick: signalBus.Fire<JoystickShowSignal>(); break;
        }
    }
}
