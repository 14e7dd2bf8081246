namespace Quenvell.Game;

/// <summary>
/// Lets a graviton whose field was empty too early take the rest as soon as there are new particles. It would otherwise lose a whole cycle whenever it is a
/// little faster than its field, and bring less than its income promises.
/// </summary>
public sealed class LateBeats(
    GravitonManager gravitons, GravitonStorages storages, GravitonIncome income, GenericFieldsManager fields, SeenGravitons seen, ECSManagerSystem world,
    Waits waits, Lifetime lifetime)
    : IInitializable
{
    private const double SecondsToCatch = 2;

    public void Initialize()
    {
        foreach (var graviton in gravitons.GravitonDataList) Await(graviton);
    }

    /// <param name="graviton">The graviton that has just taken in particles of its field.</param>
    /// <param name="most">How many it had room for.</param>
    /// <param name="taken">How many there were.</param>
    public void Note(GravitonData graviton, int most, int taken)
    {
        var isWaiting = graviton.MissingFromCycle > 0;
        gravitons.NoteMissing(graviton, Math.Max(0, Math.Min(most, income.AmountPerCycle(graviton)) - taken));
        if (!isWaiting) Await(graviton);
    }

    private void Await(GravitonData graviton)
    {
        if (graviton.MissingFromCycle > 0 && fields.GetHotSpotDataByGUID(graviton.ParentUID).HotSpot is { } field)
            waits.Start(() => TakeRest(graviton, field));
    }

    private async Task TakeRest(GravitonData graviton, HotSpotData field)
    {
        await waits.Until(() => world.IsWorldReady && field.ParticlesRemainToCollect > 0, lifetime);
        await waits.Seconds(SecondsToCatch, lifetime);
        var missing = graviton.MissingFromCycle;
        if (missing == 0) return;
        gravitons.NoteMissing(graviton, 0);
        if (seen.IsNear(graviton)) gravitons.Beat(graviton, missing);
        else if (field.FieldType == HotSpotFieldTypeEnum.Magnetic) storages.Fill(graviton, missing);
    }
}
