namespace Quenvell.Game;

/// <summary>Explains a building of the atom layer to a player who visits it. The lesson stops when they leave.</summary>
internal sealed class VisitLessons(
    StructureManager structures, TutorialManager tutorials, SignalBus signalBus, Lifetime lifetime) : ITutorialReason, IInitializable
{
    private static readonly (GameEntityTypeEnum Kind, StructureTypeEnum Structure, TutorialTypeEnum Before, TutorialTypeEnum Lesson)[] Lessons =
    [
        (GameEntityTypeEnum.HealingStructure, StructureTypeEnum.HealingStructure, TutorialTypeEnum.ShowHealingPrebuildTutorial,
            TutorialTypeEnum.RecoveryTutorial),
        (GameEntityTypeEnum.MemoryGame, StructureTypeEnum.MemoryGameStructure, TutorialTypeEnum.ShowMemoryGamePrebuildTutorial,
            TutorialTypeEnum.StartMemoryGameTutorial),
    ];

    private GameEntityTypeEnum _visited;

    public void Initialize() => signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);

    public void FindDue(List<TutorialTypeEnum> due)
    {
        foreach (var (kind, structure, before, lesson) in Lessons)
        {
            if (kind == _visited && structures.IsStructureBuilt(structure) && tutorials.IsTutorialDone(before)) due.Add(lesson);
        }
    }

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        var lesson = Array.Find(Lessons, lesson => lesson.Kind == signal.GameEntityType).Lesson;
        if (lesson == TutorialTypeEnum.None) return;
        _visited = signal.HasEntered ? signal.GameEntityType : default;
        if (_visited == default) signalBus.Fire(new StopTutorialSignal { TutorialType = lesson });
    }
}
