namespace Quenvell.Game;

internal static class PromiseTexts
{
    /// <summary>The caption above the name, if the promise is the headline.</summary>
    public static string CaptionOf(PromiseKindEnum kind) => kind switch
    {
        PromiseKindEnum.Ending => "YOUR STORY IS TOLD",
        PromiseKindEnum.People => "SOMEBODY IS AT THE DOOR",
        PromiseKindEnum.Building => "A NEW BUILDING",
        PromiseKindEnum.Planet => "A NEW WORLD",
        PromiseKindEnum.Star => "A STAR HAS ENDED",
        PromiseKindEnum.Recipe => "FOUND OUT",
        PromiseKindEnum.Expedition => "BACK HOME",
        PromiseKindEnum.Letter => "THE POST IS HERE",
        _ => "READY FOR YOU",
    };

    /// <summary>Text such as "a city on Tolvenna b, today at 16:31", to be used within a sentence.</summary>
    public static string TellDue(Promise promise, TimeProvider clock) => $"{NameWithin(promise)}, {clock.TellMoment(promise.SecondsLeft)}";

    /// <summary>The name as it is written within a sentence.</summary>
    public static string NameWithin(Promise promise) => promise.Kind switch
    {
        PromiseKindEnum.Town or PromiseKindEnum.Recipe or PromiseKindEnum.Upgrade => StringUtils.Uncapitalize(promise.Name),
        PromiseKindEnum.People => $"the {promise.Name}",
        PromiseKindEnum.Wish => $"new wishes of the {promise.Name}",
        PromiseKindEnum.Expedition => $"the crew of \"{promise.Name}\"",
        _ => promise.Name,
    };

    public static string ButtonOf(PromiseKindEnum kind) => kind == PromiseKindEnum.Ending ? "See the ending" : "Go there";

    /// <summary>The words before the time when the promise comes true.</summary>
    public static string VerbOf(PromiseKindEnum kind) => kind switch
    {
        PromiseKindEnum.People => "move in",
        PromiseKindEnum.Town => "can grow",
        PromiseKindEnum.Building => "can be built",
        PromiseKindEnum.Star => "waits",
        PromiseKindEnum.Recipe => "found out",
        PromiseKindEnum.Expedition => "back",
        PromiseKindEnum.Gift => "yours",
        PromiseKindEnum.Wish => "wish again",
        PromiseKindEnum.Upgrade => "within reach",
        _ => "ready",
    };
}
