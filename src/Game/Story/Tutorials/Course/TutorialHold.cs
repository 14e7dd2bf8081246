namespace Quenvell.Game;

/// <summary>What a running lesson has taken from the player or put into the world. However the lesson ends, all of this is given back.</summary>
internal sealed class TutorialHold(PlayerHolds holds, SignalBus signalBus, TutorialCamera camera, TutorialAdapter world)
{
    private string _name = "";
    private Lifetime _lesson = new();
    private Lifetime _pause = new();

    public void Begin(TutorialRun run)
    {
        var tutorial = run.Tutorial;
        _name = $"{run.Type}";
        _lesson = new Lifetime();
        if (tutorial.HideRightMenu) holds.Take(_name, PlayerHoldEnum.RightMenu, _lesson);
        if (tutorial.HideLeftMenu) holds.Take(_name, PlayerHoldEnum.LeftMenu, _lesson);
        if (tutorial.IgnoreDamage) holds.Take(_name, PlayerHoldEnum.Damage, _lesson);
    }

    /// <summary>Handles the actions by which steps hold or free the player.</summary>
    public void Run(TutorialStepCustomActionTypeEnum action)
    {
        switch (action)
        {
            case TutorialStepCustomActionTypeEnum.BlockInput: TakeInput(); break;
            case TutorialStepCustomActionTypeEnum.UnblockInput: GiveInput(); break;
            case TutorialStepCustomActionTypeEnum.UnblockCamera: camera.Release(); break;
            case TutorialStepCustomActionTypeEnum.HideJoystick: holds.Take(_name, PlayerHoldEnum.Joystick, _lesson); break;
        }
    }

    /// <summary>Keeps the player from flying and from pressing buttons.</summary>
    public void TakeInput() => Pause(PlayerHoldEnum.Input | PlayerHoldEnum.Buttons);

    /// <summary>Keeps the player from flying. They can only press what is highlighted.</summary>
    public void TakeFlight() => Pause(PlayerHoldEnum.Input);

    public void GiveInput() => _pause.End();

    public void End()
    {
        world.Clear();
        camera.Return();
        signalBus.Fire<TutorialArrowDiegeticSignal>();
        _pause.End();
        _lesson.End();
    }

    private void Pause(PlayerHoldEnum what)
    {
        var before = _pause;
        _pause = holds.Take(_name, what);
        before.End();
    }
}
