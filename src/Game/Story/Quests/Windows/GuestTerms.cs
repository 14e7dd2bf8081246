namespace Quenvell.UI;

/// <summary>Shows in a task's row what a people asks for before it settles, all at once: its price and its planet.</summary>
public sealed class GuestTerms(GuestErrands guests, UnmetPeoples unmet, PlanetMediator planets, TimeProvider clock)
{
    /// <summary>Shows the terms of the people to which the player is led next, if there is one.</summary>
    public void ShowNext(TaskRow row)
    {
        if (guests.Wanted is { } guest) Show(row, guest);
    }

    public void Show(TaskRow row, CivilizationSO guest)
    {
        var (planet, isThere) = unmet.NamePlanet(guest);
        var forming = isThere ? null : unmet.FindFormingHome(guest);
        if (forming is not null) planet += $" {clock.TellMoment(planets.WaitFor(forming).CountSeconds())}";
        row.ShowTerms(UnmetPeoples.PriceOf(guest), planet, isThere, isComing: forming is not null);
    }
}
