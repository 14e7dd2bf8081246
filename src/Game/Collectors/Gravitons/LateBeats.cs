namespace Quenvell.Game;

/// <summary>
/// Lets a graviton whose field was empty too early take the rest as soon as there are new particles. It would otherwise lose a whole cycle whenever it is a
/// little faster than its field, and bring less than its income promises.
/// </summary>
public sealed class LateBeats(
    GravitonManager gravitons, GravitonStorages storages, GravitonIncome income, GenericFieldsManager fields, SeenGravitons seen, Waits waits,
    Lifetime lifetime)
{
    private const double SecondsToCatch = 2;

    /// <summary>How many particles of its latest cycle each graviton still waits for.</summary>
    private readonly Dictionary<GravitonData, int> _missing = [];

    /// <param name="graviton">The graviton that has just taken in particles.</param>
    /// <param name="most">How many it had room for.</param>
    /// <param name="taken">How many there were.</param>
    public void Note(GravitonData graviton, int most, int taken)
    {
        var isWaiting = _missing.GetValueOrDefault(graviton) > 0;
        _missing[graviton] = Math.Min(most, income.AmountPerCycle(graviton)) - taken;
        if (isWaiting || _missing[graviton] <= 0 || fields.GetHotSpotDataByGUID(graviton.ParentUID).HotSpot is not { } field) return;
        waits.Start(() => TakeRest(graviton, field));
    }

    private async Task TakeRest(GravitonData graviton, HotSpotData field)
    {
        await waits.Until(() => field.ParticlesRemainToCollect > 0, lifetime);
        await waits.Seconds(SecondsToCatch, lifetime);
        _missing.Remove(graviton, out var missing);
        if (missing <= 0) return;
        if (seen.IsNear(graviton)) gravitons.Beat(graviton, missing);
        else if (field.FieldType == HotSpotFieldTypeEnum.Magnetic) storages.Fill(graviton, missing);
    }
}
