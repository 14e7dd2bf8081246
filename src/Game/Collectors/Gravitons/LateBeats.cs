namespace Quenvell.Game;

/// <summary>
/// Lets a graviton that has found nothing take the next particles as soon as it has caught them. It would otherwise lose a whole cycle whenever it is a little
/// faster than its field.
/// </summary>
public sealed class LateBeats(GravitonManager gravitons, GenericFieldsManager fields, Waits waits, Lifetime lifetime)
{
    private const double SecondsToCatch = 2;

    private readonly HashSet<GravitonData> _late = [];

    public void Await(GravitonData graviton)
    {
        if (fields.GetHotSpotDataByGUID(graviton.ParentUID).HotSpot is { } field && _late.Add(graviton)) waits.Start(() => Beat(graviton, field));
    }

    private async Task Beat(GravitonData graviton, HotSpotData field)
    {
        await waits.Until(() => field.ParticlesRemainToCollect > 0 && graviton.CountStored() < graviton.StorageCapacity, lifetime);
        await waits.Seconds(SecondsToCatch, lifetime);
        _late.Remove(graviton);
        gravitons.Beat(graviton);
    }
}
