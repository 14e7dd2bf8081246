/*
 * Lets a script build gravitons and strings on fields, set off the gravitons and count both. Step
 * and Number only translate words; the managers are asked when the step runs or the number is
 * read. Building goes through FieldAutomation, and a beat goes through the signal bus.
 */
namespace Quenvell.Play;

/// <summary>
/// "build 3 gravitons" and "build 3 strings" use the free fields nearest to the middle. "beat" makes all gravitons collect now. The numbers are "gravitons"
/// and "strings".
/// </summary>
internal sealed class GravitonWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) => words switch
    {
        ["build", var count, "gravitons"] => Build(PlayScript.Count(count), StructureTypeEnum.Graviton),
        ["build", var count, "strings"] => Build(PlayScript.Count(count), StructureTypeEnum.ConveyorBelt),
        ["beat"] => new ActStep(static play => Beat(play.View)),
        _ => null,
    };

    /// <summary>
    /// These counts take the whole lists, without the restriction to the current layer that applies
    /// when building.
    /// </summary>
    public Func<Application, double>? Number(ReadOnlySpan<string> words) => words switch
    {
        ["gravitons"] => static game => game.Get<GravitonManager>().GravitonDataList.Count,
        ["strings"] => static game => game.Get<ConveyorBeltManager>().ConveyorBeltDataList.Count,
        _ => null,
    };

    private static ActStep Build(int count, StructureTypeEnum structure) => new(play =>
    {
        var automation = play.View.Get<FieldAutomation>();
        var layer = play.View.Get<GameECSViewsManager>().CurrentLayerType;
        // A graviton needs a field without one. A string needs a field that has a graviton but no
        // string yet, so "build 3 strings" finds nothing before gravitons stand.
        var fields = play.View.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(layer)
            .Where(field =>
                !automation.IsBuilt(structure, field) && (structure == StructureTypeEnum.Graviton || automation.IsBuilt(StructureTypeEnum.Graviton, field)))
            .OrderBy(static field => field.WorldPosition.Length())
            .Take(count)
            .ToList();
        // The fields were fixed by ToList, so placing something doesn't affect the choice of the
        // rest.
        foreach (var field in fields) automation.Place(structure, field);
        // Checked after placing: if 3 are asked for and 2 fields fit, those 2 are built and then
        // the step fails.
        if (fields.Count < count) throw new PlayException($"there are only {fields.Count} fields for that");
    });

    private static void Beat(PlayView view)
    {
        // One signal for each graviton, addressed by its UID.
        foreach (var graviton in view.Get<GravitonManager>().GravitonDataList)
            view.Get<SignalBus>().Fire(new SpeedUpTimeSignal { Guid = graviton.UID, Id = CompletedActionTypeEnum.GravitonCollect });
    }
}
