namespace Quenvell.Adapter;

/// <summary>Puts the tasks of a lesson into the world, and continues the lesson when the player has done them.</summary>
public sealed class TutorialAdapter(ECSManagerSystem scenarios, World world, SignalBus signalBus, Waits waits)
{
    private Lifetime _task = new();

    public void TutorialReachPointStep(ReachPointTypeEnum reachPointType, Vector3 spawnPosition)
    {
        PointAt(spawnPosition);
        scenarios.StartScenario(
            new Scenario((SystemTypeEnum.ReachPointSpawnerSystem, new ReachPointSpawnerSystemParameters(reachPointType, spawnPosition, _task))));
    }

    public void PointReached()
    {
        signalBus.PlaySound(AudioClipTypeEnum.ReachPointSound);
        signalBus.Fire<SetPlayerArrowDirectionSignal>();
        NextStep();
    }

    /// <summary>Asks the player to catch particles. The lesson goes on as soon as the particles are there, and again when all are caught.</summary>
    public void TutorialHotSpotParticlesSpawn(Vector2Int tilePosition, int spawnAmount, Vector3 worldPosition, float hotSpotRadius)
    {
        PointAt(worldPosition);
        scenarios.StartScenario(new Scenario((
            SystemTypeEnum.TutorialHotSpotParticleSpawnerSystem,
            new TutorialHotSpotParticleSpawnerSystemParameters(tilePosition, spawnAmount, worldPosition, hotSpotRadius, _task))));
    }

    public void HotSpotParticlesSpawned() => NextStepLater();

    public void AllHotSpotParticlesCollected()
    {
        signalBus.Fire<SetPlayerArrowDirectionSignal>();
        NextStepLater();
    }

    public void Clear()
    {
        _task.End();
        _task = new Lifetime();
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        commands.DestroyAll<ReachPointComponentData>();
        commands.DestroyAll<TutorialHotSpotComponentData>();
        signalBus.Fire<SetPlayerArrowDirectionSignal>();
    }

    private void PointAt(Vector3 place) => signalBus.Fire(new SetPlayerArrowDirectionSignal { IsCustomDirection = true, TargetPoint = place });

    private void NextStepLater()
    {
        var task = _task;
        waits.Start(async () =>
        {
            await waits.NextTick(task);
            NextStep();
        });
    }

    private void NextStep() => signalBus.Fire<GoToNextStepSignal>();
}
