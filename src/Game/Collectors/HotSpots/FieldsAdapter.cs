namespace Quenvell.Adapter;

/// <summary>Has the world bring forth fields and their particles.</summary>
public sealed class FieldsAdapter(ECSManagerSystem world) : ILayerSteps
{
    public IEnumerable<LayerStep> StepsFor(LayerBuild build) =>
    [
        new(LayerStepPlace.MagneticFields, SystemTypeEnum.MagneticFieldsSpawnerSystem, new MagneticFieldsSpawnerSystemParameters()),
        new(LayerStepPlace.GravityFields, SystemTypeEnum.GravityFieldsSpawnerSystem, new GravityFieldsSpawnerSystemParameters()),
        new(LayerStepPlace.FieldParticles, SystemTypeEnum.HotSpotParticleSpawnerSystem, new HotSpotParticleSpawnerSystemParameters()),
    ];

    /// <summary>A field has new particles. If it is not in the world now, they come when it does.</summary>
    public void RespawnParticles(string uid) => world.StartScenario(
        new Scenario((SystemTypeEnum.HotSpotParticleSpawnerSystem, new HotSpotParticleSpawnerSystemParameters { RespawnOwnerUID = uid })));
}
