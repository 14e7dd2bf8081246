namespace Quenvell.Game;

/// <summary>Notes a lesson as done, with all that it opens to the player.</summary>
internal sealed class TutorialCompletion(TutorialManager tutorials, TutorialsSO settings, SignalBus signalBus)
{
    /// <summary>Two ways to the same lesson.</summary>
    private static readonly (TutorialTypeEnum One, TutorialTypeEnum Other) Twins =
        (TutorialTypeEnum.BuildingGravitonOnGluonTutorial, TutorialTypeEnum.BuildingGravitonOnGravityTutorial);

    public void Note(TutorialTypeEnum type)
    {
        if (type == Twins.One) Save(Twins.Other);
        if (type == Twins.Other) Save(Twins.One);
        Save(type);
        var steps = settings.Tutorials[type].TutorialSteps;
        var dialogues = steps.Select(static step => step.DialogueType).Where(static dialogue => dialogue != DialogueTypeEnum.None).ToList();
        var features = steps.Select(static step => step.FeatureToUnlock).Where(static feature => feature != UITypeEnum.None).ToList();
        if (dialogues.Count > 0) signalBus.Fire(new DialogueSaveSignal(dialogues));
        signalBus.Fire(new FeaturesUnlockedDuringTutorialSignal { UnlockedFeatures = features });
        signalBus.Fire(new TutorialCompletionSignal { TutorialType = type });
    }

    private void Save(TutorialTypeEnum type) => tutorials.AddElementToSave(new TutorialData { TutorialType = type });
}
