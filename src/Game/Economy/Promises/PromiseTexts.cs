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
        _ => "READY FOR YOU",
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
