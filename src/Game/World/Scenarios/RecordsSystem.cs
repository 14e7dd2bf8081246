namespace Quenvell.Game.ECS;

/// <summary>Takes over records at once, so that they are in place before the steps behind them run.</summary>
public sealed class RecordsSystem(RecordsComponentData records)
    : ScenarioSystem<IAppliedParameters<RecordsComponentData>>(SystemTypeEnum.RecordsSystem)
{
    public override bool IsImmediate => true;

    protected override void Run(IAppliedParameters<RecordsComponentData> parameters) => parameters.Apply(records);
}
