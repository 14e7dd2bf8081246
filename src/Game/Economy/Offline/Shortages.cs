namespace Quenvell.Game;

/// <summary>Tells who lacks a resource how long it takes until he has enough, as things are now.</summary>
public sealed class Shortages(OfflineMediator income)
{
    public string TellTime(ResourceTypeEnum resource, double missing) => income.EvaluateOnlineNetGlobal().GetValueOrDefault(resource) switch
    {
        < 0 => "<color=#FF8698>Warning:</color>  negative resource income!",
        > 0 and var rate => $"Requirement will be fulfilled in {TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(int.CreateSaturating(missing / rate))}",
        _ => "Nothing brings it in by itself yet",
    };
}
