namespace Quenvell.Game;

/// <summary>
/// The field that the player visits. A visit begins when the player rests or circles there, not when they fly past. If fields overlap, the one with the nearest
/// middle counts, and another one replaces it only if it is clearly nearer. While the player empties a graviton, the visit is delayed.
/// </summary>
public sealed class VisitedField(
    GenericFieldsManager fields, MagneticFieldsMediator magneticFields, GravitonMediator gravitons, PlayerStorageManager storage, PlayerManager player,
    PlayerPace pace, SignalBus signalBus, GameTime time, Lifetime lifetime) : IInitializable, ITickable
{
    private const float ClearlyNearer = 4;

    private const double SecondsToStay = 0.8;

    /// <summary>Longest delay of a visit while the player empties a graviton. A large storage may take longer.</summary>
    private const double SecondsToEmpty = 2.5;

    private readonly List<HotSpotData> _near = [];
    private (HotSpotData? Field, double Since, float Distance) _passed;

    /// <summary>Null while the player visits no field.</summary>
    public HotSpotData? Current { get; private set; }

    public void Initialize() => signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);

    public void Tick()
    {
        if (_near.Count > 1 || (_near.Count == 1 && Current is null)) Choose();
    }

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType is not (GameEntityTypeEnum.GravityField or GameEntityTypeEnum.MagneticField)) return;
        _near.RemoveAll(field => field.OwnerUID == signal.UID);
        if (signal.HasEntered && fields.GetHotSpotDataByGUID(signal.UID).HotSpot is { } entered)
            _near.Add(entered);
        Choose();
    }

    private void Choose()
    {
        var nearest = FindNearest();
        if (nearest is null) _passed = default;
        if (nearest == Current) return;
        if (nearest is not null && !IsVisit(nearest))
        {
            if (Current is null || _near.Contains(Current)) return;
            nearest = null;
        }

        Current = nearest;
        signalBus.Fire(new FieldVisitSignal { HotSpotData = nearest });
    }

    private bool IsVisit(HotSpotData field)
    {
        var distance = DistanceTo(field);
        if (_passed.Field != field) _passed = (field, time.Elapsed, distance);
        var isLeaving = distance > _passed.Distance;
        _passed.Distance = distance;
        var stay = time.Elapsed - _passed.Since;
        return (stay >= SecondsToEmpty || !HasCatch(field)) && (pace.IsResting || (!isLeaving && stay >= SecondsToStay));
    }

    private bool HasCatch(HotSpotData field) =>
        storage.FreeSpace > 0 && gravitons.GetGravitonOn(field.OwnerUID) is { HasConveyorBelt: false } graviton && graviton.CountStored() > 0;

    private HotSpotData? FindNearest()
    {
        var nearest = Current is not null && _near.Contains(Current) ? Current : null;
        var distance = nearest is null ? float.PositiveInfinity : DistanceTo(nearest) - ClearlyNearer;
        foreach (var field in _near)
        {
            if (DistanceTo(field) >= distance || (field.FieldType == HotSpotFieldTypeEnum.Magnetic && !magneticFields.IsUnlocked())) continue;
            (nearest, distance) = (field, DistanceTo(field));
        }

        return nearest;
    }

    private float DistanceTo(HotSpotData field)
    {
        var place = (player.GetPlayerPosition() ?? default) + FieldSpawner.SeenBeyond;
        return Vector2.Distance(field.WorldPosition, new Vector2(place.X, place.Z));
    }
}

/// <summary>The player now visits another field, or none.</summary>
public sealed class FieldVisitSignal
{
    public HotSpotData? HotSpotData;
}
