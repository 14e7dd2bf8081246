namespace Quenvell.Game;

/// <summary>Explains the window of a machine. If the player lacks the first blueprint for it, explains first where to find one.</summary>
internal sealed class MachineLessons(
    TutorialManager tutorials, BlueprintMediator blueprints, ResourcesMediator wallet, SignalBus signalBus)
{
    /// <summary>Called when the window opens.</summary>
    public void Begin(StructureTypeEnum machine, bool hasBlueprints)
    {
        var isCollider = machine == StructureTypeEnum.HadronColliderStructure;
        var window = isCollider ? TutorialTypeEnum.HadronColliderTutorial : TutorialTypeEnum.MixerIntroductionTutorial;
        var capsule = isCollider ? TutorialTypeEnum.SchrodingerBoxTutorial : TutorialTypeEnum.MixerSchrodingerBoxTutorial;
        var isFound = isCollider ? tutorials.IsTutorialDone(window) : blueprints.IsBlueprintUnlocked(BlueprintTypeEnum.H2S);
        if (hasBlueprints && !tutorials.IsTutorialDone(window)) signalBus.Fire(new TutorialSignal(window));
        else if (!isFound && !tutorials.IsTutorialDone(capsule)) ExplainCapsules(capsule);
    }

    /// <summary>Gives the player a capsule if they have none, since the lesson asks them to open one.</summary>
    private void ExplainCapsules(TutorialTypeEnum lesson)
    {
        if (tutorials.IsTutorialStarted) return; // The lesson couldn't begin, and the capsule would be a gift at each visit.
        if (!wallet.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.SchrodingerCapsuleBlueprint))
            signalBus.Fire(ResourceSignal.Add(ResourceTypeEnum.SchrodingerCapsuleBlueprint, 1));

        signalBus.Fire(new TutorialSignal(lesson));
    }
}
