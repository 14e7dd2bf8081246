namespace Quenvell.Adapter;

/// <summary>Creates the fields and their particles in the world.</summary>
public sealed class FieldsAdapter(ECSManagerSystem world, GenericFieldsManager fields, TutorialManager tutorials) : ILayerSteps, IInitializable
{
    private static LayerStep[] Steps { get; } =
    [
        new(LayerStepPlace.MagneticFields, SystemTypeEnum.MagneticFieldsSpawnerSystem, new MagneticFieldsSpawnerSystemParameters()),
        new(LayerStepPlace.GravityFields, SystemTypeEnum.GravityFieldsSpawnerSystem, new GravityFieldsSpawnerSystemParameters()),
        new(LayerStepPlace.FieldParticles, SystemTypeEnum.HotSpotParticleSpawnerSystem, new HotSpotParticleSpawnerSystemParameters()),
    ];

    private readonly HotSpotParticleSpawnerSystemParameters _refilled = new();

    public void Initialize() => fields.AreaFilled += ShowNewFields;

    public IEnumerable<LayerStep> StepsFor(LayerBuild build) => Steps;

    /// <summary>Adds the new particles of a field to the world. If the field isn't loaded, the particles appear together with it.</summary>
    public void RespawnParticles(string uid)
    {
        if (_refilled.Fields.Add(uid) && _refilled.Fields.Count == 1)
            world.StartScenario(new Scenario((SystemTypeEnum.HotSpotParticleSpawnerSystem, _refilled)));
    }

    /// <summary>Shows new fields as soon as the area has grown, and not only when the player reaches the next tile.</summary>
    private void ShowNewFields()
    {
        if (tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial))
            world.StartScenario(new Scenario([.. Steps.Select(static step => (step.SystemType, step.Parameters))]));
    }
}
