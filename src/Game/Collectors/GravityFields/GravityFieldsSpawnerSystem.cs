namespace Quenvell.Game.ECS;

public sealed class GravityFieldsSpawnerSystemParameters : ISystemParameters;

/// <summary>Adds the gravity fields of new tiles to the world.</summary>
public sealed class GravityFieldsSpawnerSystem(FieldSpawner fields)
    : ScenarioSystem<GravityFieldsSpawnerSystemParameters>(SystemTypeEnum.GravityFieldsSpawnerSystem)
{
    protected override void Run(GravityFieldsSpawnerSystemParameters parameters) => fields.Spawn(HotSpotFieldTypeEnum.Gravity, GameEntityTypeEnum.GravityField);
}
