namespace Quenvell.Game.ECS;

public sealed class GravityFieldsSpawnerSystemParameters : ISystemParameters;

/// <summary>Puts the gravity fields of the new tiles into the world.</summary>
public sealed class GravityFieldsSpawnerSystem(FieldSpawner fields)
    : ScenarioSystem<GravityFieldsSpawnerSystemParameters>(SystemTypeEnum.GravityFieldsSpawnerSystem)
{
    protected override void Run(GravityFieldsSpawnerSystemParameters parameters) => fields.Spawn(HotSpotFieldTypeEnum.Gravity, GameEntityTypeEnum.GravityField);
}
