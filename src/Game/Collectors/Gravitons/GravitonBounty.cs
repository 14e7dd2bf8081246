namespace Quenvell.Game;

/// <summary>
/// In the plasma, a graviton without a cosmic string draws far more out of its field and has more room, so that it pays its price back within minutes. Among
/// the atoms, so many electrons would hurt the pilot.
/// </summary>
internal static class GravitonBounty
{
    private const int OfGravityField = 7, OfGluonField = 3, OfStorage = 4;

    /// <summary>Returns how many times as many particles the field gives as without the graviton.</summary>
    public static int OfField(GravitonData? graviton, HotSpotFieldTypeEnum field) =>
        graviton is null || !Has(graviton) ? 1 : field == HotSpotFieldTypeEnum.Magnetic ? OfGluonField : OfGravityField;

    /// <summary>Returns how many times as many particles the graviton can store as with a string.</summary>
    public static int OfRoom(GravitonData graviton) => Has(graviton) ? OfStorage : 1;

    private static bool Has(GravitonData graviton) => graviton is { ActiveLayer: LayerTypeEnum.QGP, HasConveyorBelt: false };
}
