namespace Quenvell.Game;

/// <summary>Explains the window of a machine. If the player lacks the first blueprint for it, explains first where to find one.</summary>
internal sealed class MachineLessons(
    TutorialManager tutorials, TutorialCompletion completion, BlueprintMediator blueprints, ResourcesMediator wallet, UIManager ui, SignalBus signalBus)
{
    public void Begin(StructureTypeEnum machine, bool hasBlueprints)
    {
        var isCollider = IsCollider(machine);
        var window = FindAboutWindow(machine);
        var capsule = isCollider ? TutorialTypeEnum.SchrodingerBoxTutorial : TutorialTypeEnum.MixerSchrodingerBoxTutorial;

        // The quest of the mixer needs this compound. Others that the player has found don't help.
        var canBegin = isCollider ? hasBlueprints || tutorials.IsTutorialDone(window) : blueprints.IsBlueprintUnlocked(BlueprintTypeEnum.H2S);
        if (!canBegin && !tutorials.IsTutorialDone(capsule)) ExplainCapsules(capsule);
        else if (hasBlueprints) signalBus.Fire(new TutorialSignal(window));
    }

    /// <summary>Called when the player has begun some work. They then need no lesson about the window.</summary>
    public void NoteUse(StructureTypeEnum machine) => completion.Keep(FindAboutWindow(machine));

    /// <summary>Stops the lesson about the collider's window, which must be open for that.</summary>
    public void End() => signalBus.Fire(new StopTutorialSignal { TutorialType = TutorialTypeEnum.HadronColliderTutorial });

    private static bool IsCollider(StructureTypeEnum machine) => machine == StructureTypeEnum.HadronColliderStructure;

    private static TutorialTypeEnum FindAboutWindow(StructureTypeEnum machine) =>
        IsCollider(machine) ? TutorialTypeEnum.HadronColliderTutorial : TutorialTypeEnum.MixerIntroductionTutorial;

    /// <summary>Gives the player a capsule if they have none, since the lesson asks them to open one.</summary>
    private void ExplainCapsules(TutorialTypeEnum lesson)
    {
        if (tutorials.IsTutorialStarted || ui.GetUIReference(UITypeEnum.SchrodingerBox) is null) return;
        if (!wallet.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.SchrodingerCapsuleBlueprint))
            signalBus.Fire(ResourceSignal.Add(ResourceTypeEnum.SchrodingerCapsuleBlueprint, 1));

        signalBus.Fire(new TutorialSignal(lesson));
    }
}
