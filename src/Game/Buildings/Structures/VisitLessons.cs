/*
 * Remembers which of two buildings the player is visiting and offers its lesson while the visit
 * lasts. OnProximity records entering and leaving, and FindDue reads that record. Leaving the
 * memory game also fires a signal that stops its lesson.
 */
namespace Quenvell.Game;

/// <summary>Explains the med pod and the memory floor to a player who visits them. The lesson about the memory floor stops when they leave.</summary>
internal sealed class VisitLessons(
    StructureManager structures, TutorialManager tutorials, SignalBus signalBus, Lifetime lifetime) : ITutorialReason, IInitializable
{
    /// <summary>
    /// Before names the tutorial that must be done before Lesson becomes due.
    /// </summary>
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
            // A lesson is added only during the visit, once the building stands. At a mere site
            // nothing is due.
            if (kind == _visited && structures.IsStructureBuilt(structure) && tutorials.IsTutorialDone(before)) due.Add(lesson);
        }
    }

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        // Signals about other kinds must not pass, since leaving one of them would otherwise clear
        // the current visit.
        if (signal.GameEntityType is not (GameEntityTypeEnum.HealingStructure or GameEntityTypeEnum.MemoryGame)) return;
        _visited = signal.HasEntered ? signal.GameEntityType : default;
        if (signal is { HasEntered: false, GameEntityType: GameEntityTypeEnum.MemoryGame })
            signalBus.Fire(new StopTutorialSignal { TutorialType = TutorialTypeEnum.StartMemoryGameTutorial });
    }
}
