namespace Quenvell.Game.ECS;

public sealed class MagneticFieldsSpawnerSystemParameters : ISystemParameters;

/// <summary>Adds the gluon fields of new tiles to the world.</summary>
public sealed class MagneticFieldsSpawnerSystem(FieldSpawner fields)
    : ScenarioSystem<MagneticFieldsSpawnerSystemParameters>(SystemTypeEnum.MagneticFieldsSpawnerSystem)
{
    protected override void Run(MagneticFieldsSpawnerSystemParameters parameters) =>
        fields.Spawn(HotSpotFieldTypeEnum.Magnetic, GameEntityTypeEnum.MagneticField);
}
