namespace Quenvell.Game.ECS;

/// <summary>Adds the fields of the loaded tiles to the world. Existing fields stay as they are.</summary>
public sealed class FieldSpawner(World world, TilesComponentData tiles, RecordsComponentData records, GenericFieldsManager fields)
{
    /// <summary>The player counts as being at a field within this distance from its particles.</summary>
    public const float Surroundings = 14;

    private readonly Query _fields = world.Query<FieldComponentData>();
    private readonly HashSet<HotSpotData> _known = [];

    public void Spawn(HotSpotFieldTypeEnum fieldType, GameEntityTypeEnum gameEntityType)
    {
        _known.Clear();
        foreach (var field in _fields.Each<FieldComponentData>()) _known.Add(field.HotSpot);

        var commands = world.Commands(PlaybackPoint.EndSimulation);
        foreach (var tile in tiles.Tiles)
        {
            if (!fields.IsPlayable(tile.TilePosition)) continue;
            foreach (var hotSpot in fields.GetHotSpotsOnTilePosition(tile.TilePosition, records.CurrentLayerType))
            {
                if (hotSpot.FieldType != fieldType || !_known.Add(hotSpot)) continue;
                var field = GameEntityComponentData.SpawnDetection(
                    commands, hotSpot.OwnerUID, gameEntityType, hotSpot.Place, hotSpot.Radius + Surroundings);
                commands.Add(field, new FieldComponentData(hotSpot));
                commands.Add(field, new TileOwnerComponentData { TilePosition = tile.TilePosition });
            }
        }
    }
}
