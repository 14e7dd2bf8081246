namespace Quenvell.Play;

/// <summary>"bonus" makes a piece of equipment appear now.</summary>
public sealed class PlayerEquipmentWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) => words switch
    {
        ["bonus"] => new ActStep(static play => Appear(play.View)),
        _ => null,
    };

    private static void Appear(PlayView view) => view.Get<SignalBus>().Fire(new SpeedUpTimeSignal
    {
        Guid = nameof(CompletedActionTypeEnum.BonusEquipmentItemSpawn),
        Id = CompletedActionTypeEnum.BonusEquipmentItemSpawn,
    });
}
