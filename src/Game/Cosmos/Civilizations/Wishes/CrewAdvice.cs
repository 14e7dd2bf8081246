namespace Quenvell.Game;

/// <summary>Finds out whether an expedition brings what the player lacks.</summary>
public sealed class CrewAdvice(ExpeditionManager expeditions, SignalBus signalBus)
{
    /// <summary>Says when the crew that is under way brings enough. Null if it doesn't, or if it takes longer than these seconds.</summary>
    public SettlingStep? FindComing(ResourceTypeEnum resource, double missing, double within = double.PositiveInfinity)
    {
        foreach (var started in expeditions.StartedExpeditions)
        {
            var seconds = expeditions.GetProgress(started).SecondsLeft;
            if (seconds > within || expeditions.CountIn(started, resource) < missing) continue;
            return seconds > 0
                ? new($"Your crew brings enough in {TimeUtils.ToLength(seconds)}")
                : new("Your crew has brought enough", () => signalBus.Fire(WindowSignal.Open(WindowTypeEnum.ExpeditionWindow)));
        }

        return null;
    }

    /// <summary>Says how long an expedition for this resource takes. Its step has no way while the crew is away. Null if no expedition brings enough.</summary>
    public SettlingStep? FindJourney(ResourceTypeEnum resource, double missing) => expeditions.FindJourney(resource, missing) is not var (_, hours) ? null
        : expeditions.IsAnyExpeditionOngoing ? new("Your next crew can bring enough")
        : new(
            $"A crew brings enough in {TimeUtils.ToLength(hours * TimeUtils.SecondsInHour)}",
            () => signalBus.Fire(new ExpeditionWindowSignal(resource, missing)));
}
