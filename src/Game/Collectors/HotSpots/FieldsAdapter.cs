namespace Quenvell.Adapter;

/// <summary>Has the world bring forth fields and their particles.</summary>
public sealed class FieldsAdapter(ECSManagerSystem world, GenericFieldsManager fields, TutorialManager tutorials) : ILayerSteps, IInitializable
{
    private static LayerStep[] Steps { get; } =
    [
        new(LayerStepPlace.MagneticFields, SystemTypeEnum.MagneticFieldsSpawnerSystem, new MagneticFieldsSpawnerSystemParameters()),
        new(LayerStepPlace.GravityFields, SystemTypeEnum.GravityFieldsSpawnerSystem, new GravityFieldsSpawnerSystemParameters()),
        new(LayerStepPlace.FieldParticles, SystemTypeEnum.HotSpotParticleSpawnerSystem, new HotSpotParticleSpawnerSystemParameters()),
    ];

    public void Initialize() => fields.AreaFilled += ShowNewFields;

    public IEnumerable<LayerStep> StepsFor(LayerBuild build) => Steps;

    /// <summary>A field has new particles. If it is not in the world now, they come when it does.</summary>
    public void RespawnParticles(string uid) => world.StartScenario(
        new Scenario((SystemTypeEnum.HotSpotParticleSpawnerSystem, new HotSpotParticleSpawnerSystemParameters { RespawnOwnerUID = uid })));

    /// <summary>They are there as soon as the area has grown, not only when the player comes to the next tile.</summary>
    private void ShowNewFields()
    {
        if (tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial))
            world.StartScenario(new Scenario([.. Steps.Select(static step => (step.SystemType, step.Parameters))]));
    }
}
