namespace Quenvell.Game;

/// <summary>Finds out what the player must see of each field: whether it needs them, and how far it is.</summary>
public sealed class FieldLooks(
    GenericFieldsManager records, GravitonMediator gravitons, MagneticFieldsMediator gluons, TimeManager timers)
{
    /// <summary>Number of upgrade levels at which a gravity field shines brightest.</summary>
    private const int MostLevels = 14;

    /// <summary>Returns false for a field whose graviton does all the work.</summary>
    public bool NeedsPlayer(HotSpotData field) => gravitons.GetGravitonOn(field.OwnerUID) is null || gluons.NeedsFeeding(field.OwnerUID);

    public FieldLook Find(HotSpotData field) => field.FieldType == HotSpotFieldTypeEnum.Gravity ? FindGravity(field) : FindMagnetic(field);

    private FieldLook FindGravity(HotSpotData field) => new(
        Math.Min(1, (float)field.ParticlesRemainToCollect / field.ParticlesCapacity),
        FindClock(field, CompletedActionTypeEnum.GravityFieldRespawnParticles),
        MathF.Sqrt(Math.Min(1, (field.SpawnAmountLevel + field.RespawnTimeLevel) / (float)MostLevels)),
        field.AppliedBoosterIndex);

    private FieldLook FindMagnetic(HotSpotData field)
    {
        if (gluons.NeedsFeeding(field.OwnerUID) && records.FindMagneticField(field.OwnerUID) is { } own)
            return new FieldLook(own.Fill, gluons.CanFeed(field.OwnerUID) ? 1 : 0, Activity: 0, field.AppliedBoosterIndex);
        var isWorking = field.FieldState == HotSpotFieldStateEnum.Production;
        var clock = isWorking || field.ParticlesRemainToCollect > 0 ? FindClock(field, CompletedActionTypeEnum.MagneticFieldSpawnParticles) : 0;
        return new FieldLook(Fill: 1, clock, isWorking ? 1 : 0, field.AppliedBoosterIndex);
    }

    /// <summary>Returns 1 if the player can collect something. Fields with a graviton return 0, since they need no attention.</summary>
    private float FindClock(HotSpotData field, CompletedActionTypeEnum timer) =>
        gravitons.GetGravitonOn(field.OwnerUID) is not null ? 0
        : field.ParticlesRemainToCollect > 0 ? 1
        : Math.Clamp((float)timers.RequestCurrentDurationRatio(field.OwnerUID, timer), 0, 1);
}
