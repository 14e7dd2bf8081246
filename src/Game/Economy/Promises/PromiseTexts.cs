namespace Quenvell.Game;

internal static class PromiseTexts
{
    /// <summary>The caption above the name, if the promise is the headline.</summary>
    public static string CaptionOf(PromiseKindEnum kind) => kind switch
    {
        PromiseKindEnum.Ending => "YOUR STORY IS TOLD",
        PromiseKindEnum.People => "SOMEBODY IS AT THE DOOR",
        PromiseKindEnum.Building => "A NEW BUILDING",
        PromiseKindEnum.Universe => "NO END IN SIGHT",
        PromiseKindEnum.Planet => "A NEW WORLD",
        PromiseKindEnum.Star => "A STAR HAS ENDED",
        PromiseKindEnum.Recipe => "FOUND OUT",
        PromiseKindEnum.Expedition => "BACK HOME",
        PromiseKindEnum.Letter => "THE POST IS HERE",
        _ => "READY FOR YOU",
    };

    /// <summary>The name of the promise, or text such as "9 towns have wishes you can grant" if it stands for several.</summary>
    public static string TitleOf(Promise promise) => (promise.Kind, promise.Others + 1) switch
    {
        (_, 1) => promise.Name,
        (PromiseKindEnum.Town or PromiseKindEnum.Wish, var count) => $"{count} towns have wishes you can grant",
        (PromiseKindEnum.Planet, var count) => $"{count} planets without people",
        (PromiseKindEnum.Star, var count) => $"{count} star cores wait for you",
        (PromiseKindEnum.Recipe, var count) => $"{count} new blueprints",
        (PromiseKindEnum.Expedition, var count) => $"{count} crews are back",
        (PromiseKindEnum.Letter, var count) => $"{count} new letters",
        _ => $"{promise.Name} and {promise.Others} more",
    };

    /// <summary>What the player gets from the promise. If it stands for several, the text is about the first of them.</summary>
    public static string GainOf(Promise promise) => promise switch
    {
        { Others: 0 } or { Kind: PromiseKindEnum.Wish } => promise.Gain,
        { Pay.Length: > 0 } => $"{promise.Pay} when the first grows",
        _ => $"Next: {NameWithin(promise)}",
    };

    /// <summary>Text such as "a city on Tolvenna b, today at 16:31", to be used within a sentence.</summary>
    public static string TellDue(Promise promise, TimeProvider clock) => $"{NameWithin(promise)}, {TellMoment(promise, clock)}";

    /// <summary>When the promise comes true, such as "today at 16:31" or "this evening".</summary>
    public static string TellMoment(Promise promise, TimeProvider clock) =>
        promise.IsEstimate ? clock.TellPartOfDay(promise.SecondsLeft) : clock.TellMoment(promise.SecondsLeft);

    /// <summary>The name as it is written within a sentence.</summary>
    public static string NameWithin(Promise promise) => promise.Kind switch
    {
        PromiseKindEnum.Town or PromiseKindEnum.Universe or PromiseKindEnum.Recipe or PromiseKindEnum.Upgrade => StringUtils.Uncapitalize(promise.Name),
        PromiseKindEnum.People => $"the {promise.Name}",
        PromiseKindEnum.Wish => $"new wishes of the {promise.Name}",
        PromiseKindEnum.Expedition => $"the crew of \"{promise.Name}\"",
        _ => promise.Name,
    };

    public static string ButtonOf(PromiseKindEnum kind) => kind switch
    {
        PromiseKindEnum.Ending => "See the ending",
        PromiseKindEnum.Letter => "Read it",
        PromiseKindEnum.Capsule => "Open it",
        _ => "Go there",
    };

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
        PromiseKindEnum.Upgrade => "you can buy it",
        _ => "ready",
    };
}
