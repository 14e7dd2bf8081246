namespace Quenvell.Game;

/// <summary>Fills the storages of gravitons that nobody sees, whether the player is elsewhere or away.</summary>
public sealed class GravitonStorages(GenericFieldsManager fields, MagneticFieldsMediator gluonFields, GravitonIncome income, SignalBus signalBus)
{
    /// <summary>Stores as many particles as the graviton has room for and its field can give, and returns their number. The rest stays in the field.</summary>
    public int Fill(GravitonData graviton, int most)
    {
        if (fields.GetHotSpotDataByGUID(graviton.ParentUID) is not ({ } field, var layer)) return 0;
        var count = Math.Min(graviton.FreeSpace, most);
        if (field.FieldType == HotSpotFieldTypeEnum.Magnetic) count = gluonFields.TakeProducts(field.OwnerUID, count);
        var stored = income.KindsOf(layer, field.FieldType, count);
        signalBus.Fire(new GravitonStorageCollectSignal { GravitonUID = graviton.UID, ResourcesToStorage = stored });
        return count;
    }
}
