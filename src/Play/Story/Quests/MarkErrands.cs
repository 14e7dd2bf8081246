namespace Quenvell.Play;

/// <summary>Visits places whose buttons have a mark, such as gifts, rewards, letters and finds. Each place has a pause between two visits.</summary>
internal sealed class MarkErrands
{
    private const double SecondsBetweenVisits = 600;
    private const string TakeAll = "take; wait 1; take; wait 1; take; wait 1; take; wait 1; take; wait 1; take";
    private const string Call = "press WatchButton; until shown StopButton; until gone StopButton within 30; wait 1";
    private const string ClaimFinds =
        "press ButtonClaim; wait 5; press ButtonClaim; wait 5; press ButtonClaim; wait 5; press ButtonClaim; wait 5; press ButtonClaim";

    private static readonly (string Button, string Script)[] Places =
    [
        ("DailyRewardsButton", "press DailyRewardsButton; wait 1; press Button; wait 1"),
        ("MailboxButton", "press MailboxButton; wait 1; press ActionButton; wait 1"),
        ("DailyTasksButton", $"press DailyTasksButton; wait 1; {TakeAll}"),
        ("WatchAdsEventButton", $"press WatchAdsEventButton; wait 1; {Call}; {Call}; {Call}; {Call}; {Call}"),
        ("ExpBar", "press ExpBar; wait 1"),
        ("ShopButton", $"press ShopButton; wait 1; {TakeAll}"),
        ("ExpeditionsButton", $"press ExpeditionsButton; wait 1; {TakeAll}"),
        ("PhysicsTablesButton", $"press PhysicsTablesButton; wait 1; press ButtonMendeleev; wait 4; {ClaimFinds}"),
        ("PhysicsTablesButton", $"press PhysicsTablesButton; wait 1; press ButtonIsotope; wait 4; {ClaimFinds}"),
        ("PhysicsTablesButton", $"press PhysicsTablesButton; wait 1; press ButtonBoson; wait 4; {ClaimFinds}"),
    ];

    private readonly double[] _visits = new double[Places.Length];

    /// <summary>Returns the script for the next marked place, or null if there is none or all were just visited.</summary>
    public string? Find(PlayView view)
    {
        var now = view.Get<GameTime>().Elapsed;
        var place = Enumerable.Range(0, Places.Length).FirstOrDefault(place => now >= _visits[place] && IsMarked(view, Places[place].Button), -1);
        if (place < 0) return null;
        _visits[place] = now + SecondsBetweenVisits;
        return view.FindPressable(Places[place].Button) is null ? $"press MenuButton; wait 1; {Places[place].Script}" : Places[place].Script;
    }

    private static bool IsMarked(PlayView view, string button) =>
        view.FindWidget(button) is { } found && found.Find("Mark") is { Active: true } && found.Find("Lock") is not { Active: true };
}
