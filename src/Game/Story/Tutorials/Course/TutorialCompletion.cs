namespace Quenvell.Game;

/// <summary>Saves a lesson as done, and unlocks what it opens to the player.</summary>
internal sealed class TutorialCompletion(
    TutorialManager tutorials, TutorialsSO settings, LockedFeaturesManager features, GameECSViewsManager views, SignalBus signalBus) : IInitializable
{
    /// <summary>A lesson that the player did in an older version may have opened other buttons then.</summary>
    public void Initialize()
    {
        foreach (var type in settings.Tutorials.Keys) if (tutorials.IsTutorialDone(type)) Open(type);
    }

    public void Note(TutorialTypeEnum type)
    {
        Keep(type);
        var dialogues = settings.Tutorials[type].TutorialSteps.Select(static step => step.DialogueType)
            .Where(static dialogue => dialogue != DialogueTypeEnum.None).ToList();
        if (dialogues.Count > 0) signalBus.Fire(new DialogueSaveSignal(dialogues));
        signalBus.Fire(new TutorialCompletionSignal { TutorialType = type });
    }

    /// <summary>Saves the lesson and the buttons that it opens, in case the player closes the game now. The lesson itself may go on.</summary>
    public void Keep(TutorialTypeEnum type)
    {
        if (settings.Tutorials[type].Twin is not TutorialTypeEnum.None and var twin) Save(twin);
        Save(type);
        Open(type);
    }

    /// <summary>Does what the lesson itself asks for at its end.</summary>
    public void Follow(TutorialSO tutorial)
    {
        if (tutorial.TutorialCustomActionType == TutorialCustomActionTypeEnum.ReloadCurrentLayer)
            signalBus.Fire(GameECSViewSignal.For(views.CurrentLayerType));
    }

    private void Open(TutorialTypeEnum type)
    {
        var locked = settings.Tutorials[type].TutorialSteps.Select(static step => step.FeatureToUnlock)
            .Where(feature => feature != UITypeEnum.None && !features.CheckIfFeatureIsUnlocked(feature)).ToList();
        if (locked.Count > 0) signalBus.Fire(new FeaturesUnlockedDuringTutorialSignal { UnlockedFeatures = locked });
    }

    private void Save(TutorialTypeEnum type) => tutorials.AddElementToSave(new TutorialData { TutorialType = type });
}
