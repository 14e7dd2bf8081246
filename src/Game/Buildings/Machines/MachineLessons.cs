namespace Quenvell.Game;

/// <summary>Explains the window of a machine, or first where to find the blueprint with which it begins.</summary>
public sealed class MachineLessons(TutorialManager tutorials, BlueprintMediator blueprints, ResourcesMediator wallet, UIManager ui, SignalBus signalBus)
{
    public void Begin(StructureTypeEnum machine, bool hasBlueprints)
    {
        var isCollider = machine == StructureTypeEnum.HadronColliderStructure;
        var window = isCollider ? TutorialTypeEnum.HadronColliderTutorial : TutorialTypeEnum.MixerIntroductionTutorial;
        var capsule = isCollider ? TutorialTypeEnum.SchrodingerBoxTutorial : TutorialTypeEnum.MixerSchrodingerBoxTutorial;

        // Other compounds that he may have found already are of no use to his quest.
        var canBegin = isCollider ? hasBlueprints || tutorials.IsTutorialDone(window) : blueprints.IsBlueprintUnlocked(BlueprintTypeEnum.H2S);
        if (!canBegin && !tutorials.IsTutorialDone(capsule)) ExplainCapsules(capsule);
        else if (hasBlueprints) signalBus.Fire(new TutorialSignal(window));
    }

    /// <summary>The collider's window can only be explained while it is open.</summary>
    public void End() => signalBus.Fire(new StopTutorialSignal { TutorialType = TutorialTypeEnum.HadronColliderTutorial });

    /// <summary>Who has no capsule gets the one that he is told to open.</summary>
    private void ExplainCapsules(TutorialTypeEnum lesson)
    {
        if (tutorials.IsTutorialStarted || ui.GetUIReference(UITypeEnum.SchrodingerBox) is null) return;
        if (!wallet.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.SchrodingerCapsuleBlueprint))
            signalBus.Fire(ResourceSignal.Add(ResourceTypeEnum.SchrodingerCapsuleBlueprint, 1));

        signalBus.Fire(new TutorialSignal(lesson));
    }
}
