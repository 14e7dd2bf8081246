namespace Quenvell.Play;

/// <summary>"bonus" makes a piece of equipment appear now. "fly to bonus" flies there.</summary>
public sealed class PlayerEquipmentWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) => words switch
    {
        ["bonus"] => new AppearStep(),
        ["fly", "to", "bonus"] => new FlyStep(),
        _ => null,
    };

    private sealed class AppearStep : IPlayStep
    {
        public bool IsDone(Playthrough play)
        {
            play.View.Get<SignalBus>().Fire(new SpeedUpTimeSignal
            {
                Guid = nameof(CompletedActionTypeEnum.BonusEquipmentItemSpawn),
                Id = CompletedActionTypeEnum.BonusEquipmentItemSpawn,
            });
            return true;
        }
    }

    private sealed class FlyStep : IPlayStep
    {
        public bool IsDone(Playthrough play)
        {
            if (play.View.Get<BonusPlayerEquipmentSpawnerManager>().Item is not { Place: var place }) throw new PlayException("there is no bonus");
            play.View.Get<CameraModel>()
                .InvokeSetCameraPosition(place - PlayerCharacterMovementSystem.FromCameraCenter.Flat() + new Vector3(-14, 0, -14), 1);
            return true;
        }
    }
}
