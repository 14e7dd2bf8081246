namespace Quenvell.Game;

/// <summary>Lets the player see a solved law take effect around them.</summary>
public sealed class EquationProof(
    WideView view, GroundWave wave, Demonstration demonstration, PlayerHolds holds, Waits waits, GameTime time)
{
    /// <summary>Seconds from the solution until the player is free again.</summary>
    public const double Seconds = SolvedEquation.SecondsToWrite + SecondsToSee;

    /// <summary>Seconds in which the law takes effect.</summary>
    private const double SecondsToSee = 4.6;

    /// <param name="place">The building, from which the law spreads.</param>
    public async Task Play(EquationDescriptionSO equation, Vector3 place, Lifetime lifetime)
    {
        var moment = lifetime.Part();
        holds.Take(this, PlayerHoldEnum.Hud, moment);
        view.Open();
        await waits.Seconds(SolvedEquation.SecondsToWrite, moment);
        wave.Begin(place, time.Elapsed);
        demonstration.Begin(equation.Shows, place, time.Elapsed);
        await waits.Seconds(SecondsToSee, moment);
        view.Close();
        moment.End();
    }
}
