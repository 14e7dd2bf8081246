namespace Quenvell.Game;

/// <summary>Explains the window of a machine, or where to find blueprints while the player has none.</summary>
public sealed class MachineLessons(TutorialManager tutorials, ResourcesMediator wallet, UIManager ui, SignalBus signalBus)
{
    public void Begin(StructureTypeEnum machine, bool hasBlueprints)
    {
        var isCollider = machine == StructureTypeEnum.HadronColliderStructure;
        var window = isCollider ? TutorialTypeEnum.HadronColliderTutorial : TutorialTypeEnum.MixerIntroductionTutorial;
        var capsule = isCollider ? TutorialTypeEnum.SchrodingerBoxTutorial : TutorialTypeEnum.MixerSchrodingerBoxTutorial;
        if (hasBlueprints) signalBus.Fire(new TutorialSignal(window));
        else if (!tutorials.IsTutorialDone(capsule) && !tutorials.IsTutorialDone(window)) ExplainCapsules(capsule);
    }

    /// <summary>Who has no capsule gets the one that he is told to open.</summary>
    private void ExplainCapsules(TutorialTypeEnum lesson)
    {
        if (ui.GetUIReference(UITypeEnum.SchrodingerBox) is null) return;
        if (!wallet.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.SchrodingerCapsuleBlueprint))
        {
            signalBus.Fire(new ResourceSignal
            {
                ResourceOperationType = ResourceOperationTypeEnum.Add, ResourceType = ResourceTypeEnum.SchrodingerCapsuleBlueprint, Value = 1,
            });
        }

        signalBus.Fire(new TutorialSignal(lesson));
    }
}
