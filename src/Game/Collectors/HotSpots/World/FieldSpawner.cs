namespace Quenvell.Game.ECS;

/// <summary>Puts fields into the world, as far as it is populated. One that is there already stays as it is.</summary>
public sealed class FieldSpawner(World world, TilesComponentData tiles, RecordsComponentData records, GenericFieldsManager fields)
{
    /// <summary>The player has come to a field a little before he flies among its particles.</summary>
    public const float Surroundings = 10;

    /// <summary>
    /// He floats, so on the picture he is that far beyond his place on the ground. Who comes from below must not have to pass the middle first.
    /// </summary>
    public static readonly Vector3 SeenBeyond = new(4.3f, 0, 4.3f);

    private readonly Query _fields = world.Query<FieldComponentData>();
    private readonly HashSet<HotSpotData> _known = [];

    public void Spawn(HotSpotFieldTypeEnum fieldType, GameEntityTypeEnum gameEntityType)
    {
        _known.Clear();
        foreach (var archetype in _fields)
        {
            foreach (var field in archetype.Span<FieldComponentData>()) _known.Add(field.HotSpot);
        }

        var commands = world.Commands(PlaybackPoint.EndSimulation);
        foreach (var tile in tiles.Tiles)
        {
            if (!fields.IsPlayable(tile.TilePosition)) continue;
            foreach (var hotSpot in fields.GetHotSpotsOnTilePosition(tile.TilePosition, records.CurrentLayerType))
            {
                if (hotSpot.FieldType != fieldType || !_known.Add(hotSpot)) continue;
                var field = GameEntityComponentData.SpawnDetection(
                    commands, hotSpot.OwnerUID, gameEntityType, hotSpot.Place - SeenBeyond, hotSpot.Radius + Surroundings);
                commands.Add(field, new FieldComponentData(hotSpot));
                commands.Add(field, new TileOwnerComponentData { TilePosition = tile.TilePosition });
            }
        }
    }
}
