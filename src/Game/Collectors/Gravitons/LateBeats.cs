namespace Quenvell.Game;

/// <summary>
/// Lets a graviton whose field had too little for a cycle take the rest as soon as there are new particles. It would otherwise lose whole cycles whenever it is
/// a little faster than its field or has room for a little less than the field gives, and bring less than its income promises.
/// </summary>
public sealed class LateBeats(
    GravitonManager gravitons, GravitonStorages storages, GravitonIncome income, GenericFieldsManager fields, SeenGravitons seen, ECSManagerSystem world,
    Waits waits, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    private const double SecondsToCatch = 2;

    /// <summary>The most loads that a graviton waits for.</summary>
    private const int MostLoads = 2;

    public void Initialize()
    {
        foreach (var graviton in gravitons.GravitonDataList) Watch(graviton);
        signalBus.Subscribe<CreateGravitonSignal>(() => Watch(gravitons.GravitonDataList[^1]), lifetime);
    }

    /// <summary>Notes how much the graviton still waits for after a beat.</summary>
    /// <param name="graviton">The graviton.</param>
    /// <param name="taken">How many particles of its field it has taken in.</param>
    /// <param name="isLate">Whether it only took the rest of earlier cycles.</param>
    public void Note(GravitonData graviton, int taken, bool isLate)
    {
        var load = income.AmountPerCycle(graviton);
        // Without a cosmic string, a full storage may stay full.
        var room = graviton.HasConveyorBelt ? int.MaxValue : graviton.FreeSpace;
        gravitons.NoteMissing(graviton, Math.Clamp(graviton.MissingFromCycle + (isLate ? 0 : load) - taken, 0, Math.Min(MostLoads * load, room)));
    }

    private void Watch(GravitonData graviton) => waits.Start(async () =>
    {
        while (true)
        {
            await waits.Until(() => CanTakeRest(graviton), lifetime);
            await waits.Seconds(SecondsToCatch, lifetime);
            if (CanTakeRest(graviton)) TakeRest(graviton);
        }
    });

    /// <summary>Out of sight, a gravity field always gives whole loads, so its rest waits until the player is back.</summary>
    private bool CanTakeRest(GravitonData graviton) =>
        graviton.MissingFromCycle > 0 && world.IsWorldReady
        && fields.GetHotSpotDataByGUID(graviton.ParentUID).HotSpot is { ParticlesRemainToCollect: > 0 } field
        && (field.FieldType == HotSpotFieldTypeEnum.Magnetic || seen.IsNear(graviton));

    private void TakeRest(GravitonData graviton)
    {
        if (seen.IsNear(graviton)) gravitons.Beat(graviton, isLate: true);
        else Note(graviton, storages.Fill(graviton, graviton.MissingFromCycle), isLate: true);
    }
}
