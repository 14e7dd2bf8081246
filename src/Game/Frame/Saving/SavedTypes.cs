using System.Text.Json.Serialization;

namespace Quenvell.Game;

/// <summary>What is saved while the player plays, prepared by the compiler: the large lists, and those that change all the time.</summary>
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
[JsonSerializable(typeof(Dictionary<ResourceTypeEnum, int>))]
[JsonSerializable(typeof(Dictionary<ResourceTypeEnum, double>))]
internal sealed partial class SavedTypes : JsonSerializerContext;
