/*
 * Starts and stops the explanations of two finished buildings. Proximity signals trigger both, and
 * the completion of one mission also triggers the healing one, without a check of where the player
 * is. Each path asks IsDue first, so a tutorial that is done isn't started again.
 */
namespace Quenvell.Game;

/// <summary>Explains a building when the player first comes near it.</summary>
public sealed class StructureTutorials(StructureManager structures, TutorialManager tutorials, SignalBus signalBus, Waits waits, Lifetime lifetime) : IInitializable
{
    private const double MillisecondsAfterMission = 100;

    public void Initialize()
    {
        signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);
        signalBus.Subscribe<MissionCompleteSignal>(OnMissionComplete, lifetime);
    }

    /// <summary>
    /// Stays true until the tutorial itself is done, so coming near again before that fires its
    /// signal again.
    /// </summary>
    private bool IsDue(StructureTypeEnum structure, TutorialTypeEnum before, TutorialTypeEnum tutorial) =>
        structures.IsStructureBuilt(structure) && tutorials.IsTutorialDone(before) && !tutorials.IsTutorialDone(tutorial);

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        var isNear = signal.DetectionActionType == GameEntityProximityDetectionActionTypeEnum.Enter;
        if (signal.GameEntityType == GameEntityTypeEnum.HealingStructure && isNear) ExplainHealing();
        else if (signal.GameEntityType == GameEntityTypeEnum.MemoryGame) ExplainMemoryGame(isNear);
    }

    /// <summary>
    /// Leaving stops the tutorial only while it isn't done. After that, IsDue is false and neither
    /// signal is fired.
    /// </summary>
    private void ExplainMemoryGame(bool isNear)
    {
        if (!IsDue(StructureTypeEnum.MemoryGameStructure, TutorialTypeEnum.ShowMemoryGamePrebuildTutorial, TutorialTypeEnum.StartMemoryGameTutorial)) return;
        if (isNear) signalBus.Fire(new TutorialSignal(TutorialTypeEnum.StartMemoryGameTutorial));
        else signalBus.Fire(new StopTutorialSignal { TutorialType = TutorialTypeEnum.StartMemoryGameTutorial });
    }

    private void OnMissionComplete(MissionCompleteSignal signal)
    {
        if (signal.MissionIdType != MissionIDTypeEnum.Quest005Mission05) return;
        waits.Start(async () =>
        {
            await waits.Milliseconds(MillisecondsAfterMission, lifetime);
            // The conditions are checked after the wait, so they reflect the state at that time,
            // not at the mission's completion.
            ExplainHealing();
        });
    }

    private void ExplainHealing()
    {
        if (IsDue(StructureTypeEnum.HealingStructure, TutorialTypeEnum.ShowHealingPrebuildTutorial, TutorialTypeEnum.RecoveryTutorial))
            signalBus.Fire(new TutorialSignal(TutorialTypeEnum.RecoveryTutorial));
    }
}
