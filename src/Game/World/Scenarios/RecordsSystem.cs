namespace Quenvell.Game.ECS;

/// <summary>Stores records at once, so that later steps of the scenario can use them.</summary>
public sealed class RecordsSystem(RecordsComponentData records)
    : ScenarioSystem<IRecordsParameters>(SystemTypeEnum.RecordsSystem)
{
    public override bool IsImmediate => true;

    protected override void Run(IRecordsParameters parameters) => parameters.Apply(records);
}
