namespace Quenvell.Tests;

/// <summary>Finds fields, and builds on them without a price.</summary>
internal static class FieldVerbs
{
    /// <summary>Returns a field of this kind near the middle of the layer.</summary>
    public static HotSpotData FindField(this PlayedGame game, HotSpotFieldTypeEnum type, LayerTypeEnum layer = LayerTypeEnum.QGP) =>
        game.Get<GenericFieldsManager>().GetHotSpotWithNeighbours(default, layer).First(field => field.FieldType == type);

    public static void PutGraviton(this PlayedGame game, HotSpotData field) => Put(game, StructureTypeEnum.Graviton, field);

    /// <summary>Builds a graviton with a string that brings home what it gathers.</summary>
    public static void Automate(this PlayedGame game, HotSpotData field)
    {
        game.PutGraviton(field);
        Put(game, StructureTypeEnum.ConveyorBelt, field);
    }

    private static void Put(PlayedGame game, StructureTypeEnum structure, HotSpotData field) =>
        game.Do(() => game.Get<FieldAutomation>().Place(structure, field));
}
