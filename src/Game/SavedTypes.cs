using System.Text.Json.Serialization;

namespace Quenvell.Game;

/// <summary>Serialization code for the types that are saved most often, generated when the game is compiled.</summary>
[JsonSourceGenerationOptions(IncludeFields = true, IgnoreReadOnlyProperties = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(IEnumerable<SavedPair<Vector2Int, HotSpotData[]>>))]
[JsonSerializable(typeof(List<MagneticFieldData>))]
[JsonSerializable(typeof(List<GravitonData>))]
[JsonSerializable(typeof(List<ConveyorBeltData>))]
[JsonSerializable(typeof(List<ConveyorBeltResourcesPacket>))]
[JsonSerializable(typeof(List<TimeData>))]
[JsonSerializable(typeof(List<DailyTaskData>))]
[JsonSerializable(typeof(List<QuestData>))]
[JsonSerializable(typeof(List<PlanetData>))]
[JsonSerializable(typeof(List<StarData>))]
[JsonSerializable(typeof(List<StructureData>))]
[JsonSerializable(typeof(List<SolarSystemData>))]
[JsonSerializable(typeof(List<CivilizationData>))]
[JsonSerializable(typeof(List<StarburstRegionData>))]
[JsonSerializable(typeof(List<BlackHoleData>))]
[JsonSerializable(typeof(List<GalaxySectorData>))]
[JsonSerializable(typeof(List<GalaxyData>))]
[JsonSerializable(typeof(List<ProductionData>))]
[JsonSerializable(typeof(List<ExpeditionData>))]
[JsonSerializable(typeof(List<BoostTimeData>))]
[JsonSerializable(typeof(Dictionary<StatTypeEnum, Stat>))]
[JsonSerializable(typeof(Dictionary<ResourceTypeEnum, int>))]
[JsonSerializable(typeof(Dictionary<ResourceTypeEnum, double>))]
internal sealed partial class SavedTypes : JsonSerializerContext;
