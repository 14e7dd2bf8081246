/*
 * Lets simulated players with different seeds play the first ten minutes and reports the worst or
 * the average of their results. Run plays three groups in turn, plasma, clumsy players in plasma,
 * and atoms, and each group has finished before its numbers are read.
 */
namespace Corvamere.Benchmarks;

/// <summary>Do players reach something often enough in the first ten minutes? The limits apply to the slowest of several simulated players.</summary>
public sealed class FirstMinutesBenchmark : IBenchmark
{
    private const int Players = 16;
    private const double Seconds = 600;
    private const float Hesitation = 7.4f;

    public void Run(Report report)
    {
        var plasma = Play(LayerTypeEnum.QGP);
        report.Add("First unload", plasma.Max(static play => play.FirstUnload), "s", 30);
        report.Add("First upgrade", plasma.Max(static play => play.FirstUpgrade), "s", 120);
        report.Add("First level", plasma.Max(static play => play.FirstLevel), "s", 180);
        report.Add("Longest wait for the next upgrade or level", plasma.Max(static play => play.LongestWait), "s", 100);
        report.Add("Longest flight for a load", plasma.Max(static play => play.LongestTrip), "s", 40);
        report.Add("Unloads", plasma.Average(static play => play.Unloads), "");

        var clumsy = Play(LayerTypeEnum.QGP, Hesitation);
        report.Add("Usual flight of a clumsy player for a load", clumsy.Average(static play => play.UsualTrip), "s");
        report.Add("Longest wait of a clumsy player", clumsy.Max(static play => play.LongestWait), "s", 110);

        var atoms = Play(LayerTypeEnum.Atom);
        report.Add("Longest flight for a load of electrons", atoms.Max(static play => play.LongestTrip), "s", 40);
        report.Add("Unloads of electrons", atoms.Average(static play => play.Unloads), "");
    }

    /// <summary>
    /// The collection expression runs the query at once, so each player plays just once though the
    /// array is read several times. Without AsOrdered the players may come back in any order, which
    /// doesn't matter to Max and Average.
    /// </summary>
    private static FirstMinutes[] Play(LayerTypeEnum layer, float hesitation = 0) =>
        [.. Enumerable.Range(1, Players).AsParallel().Select(seed => new FirstMinutes((uint)seed, Seconds, layer, hesitation))];
}
