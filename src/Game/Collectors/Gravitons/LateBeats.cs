namespace Quenvell.Game;

/// <summary>
/// Lets a graviton whose field had too little for a cycle take the rest as soon as there are new particles. It would otherwise lose whole cycles whenever it is
/// a little faster than its field or has room for a little less than the field gives, and bring less than its income promises.
/// </summary>
public sealed class LateBeats(
    GravitonManager gravitons, GravitonStorages storages, GravitonIncome income, GenericFieldsManager fields, SeenGravitons seen, ECSManagerSystem world,
    Waits waits, Lifetime lifetime)
    : IInitializable
{
    private const double SecondsToCatch = 2;

    /// <summary>The most loads that a graviton waits for.</summary>
    private const int MostLoads = 2;

    public void Initialize()
    {
        foreach (var graviton in gravitons.GravitonDataList) Await(graviton);
    }

    /// <param name="graviton">The graviton that has just taken in particles of its field.</param>
    /// <param name="most">How many it could have taken.</param>
    /// <param name="taken">How many there were.</param>
    public void Note(GravitonData graviton, int most, int taken)
    {
        var isWaiting = graviton.MissingFromCycle > 0;
        var load = income.AmountPerCycle(graviton);
        gravitons.NoteMissing(graviton, Math.Clamp(graviton.MissingFromCycle + Math.Min(most, load) - taken, 0, MostLoads * load));
        if (!isWaiting) Await(graviton);
    }

    private void Await(GravitonData graviton)
    {
        if (graviton.MissingFromCycle > 0 && fields.GetHotSpotDataByGUID(graviton.ParentUID).HotSpot is { } field)
            waits.Start(() => TakeRest(graviton, field));
    }

    private async Task TakeRest(GravitonData graviton, HotSpotData field)
    {
        while (graviton.MissingFromCycle > 0)
        {
            await waits.Until(() => world.IsWorldReady && field.ParticlesRemainToCollect > 0, lifetime);
            await waits.Seconds(SecondsToCatch, lifetime);
            if (graviton.MissingFromCycle == 0) return;
            var load = Math.Min(graviton.MissingFromCycle, income.AmountPerCycle(graviton));
            gravitons.NoteMissing(graviton, graviton.MissingFromCycle - load);
            if (seen.IsNear(graviton)) gravitons.Beat(graviton, load);
            else if (field.FieldType == HotSpotFieldTypeEnum.Magnetic) storages.Fill(graviton, load);
        }
    }
}
