namespace Quenvell.Play;

/// <summary>"bonus" makes a piece of equipment appear now. "fly to bonus" flies there.</summary>
public sealed class PlayerEquipmentWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) => words switch
    {
        ["bonus"] => new ActStep(static play => Appear(play.View)),
        ["fly", "to", "bonus"] => new ActStep(static play => Fly(play.View)),
        _ => null,
    };

    private static void Appear(PlayView view) => view.Get<SignalBus>().Fire(new SpeedUpTimeSignal
    {
        Guid = nameof(CompletedActionTypeEnum.BonusEquipmentItemSpawn),
        Id = CompletedActionTypeEnum.BonusEquipmentItemSpawn,
    });

    private static void Fly(PlayView view)
    {
        if (view.Get<BonusPlayerEquipmentSpawnerManager>().Item is not { Place: var place }) throw new PlayException("there is no bonus");
        view.Get<CameraModel>().InvokeSetCameraPosition(place - PlayerCharacterMovementSystem.FromCameraCenter.Flat() + new Vector3(-14, 0, -14), 1);
    }
}
