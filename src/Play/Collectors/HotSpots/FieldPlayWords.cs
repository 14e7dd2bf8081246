/*
 * Translates script words about gravity and gluon fields into flights, purchases and numbers.
 * TypeOf maps the word for the kind to a field type, In lists the fields of that type on a layer,
 * and Nearest picks one by a condition. The choice is made when a step runs or a number is read,
 * so it follows the current layer and the state of the fields. Some of the searches are internal,
 * so that other code in the assembly can choose fields by the same rules.
 */
namespace Quenvell.Play;

/// <summary>
/// "fly to gluon field" or "gravity field" flies to the nearest one. Words before it restrict the choice: free (no graviton), tended (a graviton, but no
/// string), plain (few upgrades), hungry (can be fed), ripe (can be emptied), humble (lowest production). "upgrade gluon field Stock" buys a level. The numbers
/// are "gravity field particles" and "gluon field state".
/// </summary>
internal sealed class FieldPlayWords : IPlayWords
{
    /// <summary>
    /// The first level that no longer counts as plain: a field with SpawnAmount at level 2 is
    /// plain, one at level 3 is not.
    /// </summary>
    private const int PlainLevel = 3;

    /// <summary>
    /// "free" and "tended" work for both kinds, but "plain" only for gravity fields and "hungry",
    /// "ripe" and "humble" only for gluon fields. Other combinations, and unknown kinds or
    /// upgrades, give null. "humble" doesn't go through Nearest: it takes the first of Tended,
    /// where distance only decides between equal capacities.
    /// </summary>
    public IPlayStep? Step(ReadOnlySpan<string> words) => words switch
    {
        ["fly", "to", var kind, "field"] when TypeOf(kind) is { } type => Fly(words, type, static (_, _) => true),
        ["fly", "to", "free", var kind, "field"] when TypeOf(kind) is { } type =>
            Fly(words, type, static (view, field) => !view.Get<FieldAutomation>().IsBuilt(StructureTypeEnum.Graviton, field)),
        ["fly", "to", "tended", var kind, "field"] when TypeOf(kind) is { } type =>
            Fly(words, type, static (view, field) => view.Get<FieldAutomation>().CanBuild(StructureTypeEnum.ConveyorBelt, field)),
        ["fly", "to", "plain", "gravity", "field"] =>
            Fly(words, HotSpotFieldTypeEnum.Gravity, static (_, field) => field.Level(GravityFieldsUpgradeTypeEnum.SpawnAmount) < PlainLevel),
        ["fly", "to", "hungry", "gluon", "field"] => Fly(words, HotSpotFieldTypeEnum.Magnetic, IsHungry),
        ["fly", "to", "ripe", "gluon", "field"] => Fly(words, HotSpotFieldTypeEnum.Magnetic, IsRipe),
        ["fly", "to", "humble", "gluon", "field"] =>
            new FlyToFieldStep("humble gluon field", static view => Tended(view, view.Get<GameECSViewsManager>().CurrentLayerType).FirstOrDefault()),
        ["upgrade", "gravity", "field", var name] when Enum.TryParse<GravityFieldsUpgradeTypeEnum>(name, out var upgrade) =>
            Upgrade(HotSpotFieldTypeEnum.Gravity, (view, field) => view.Get<GravityFieldsManager>().Buy(field, upgrade)),
        ["upgrade", "gluon", "field", var name] when Enum.TryParse<MagneticFieldsUpgradeTypeEnum>(name, out var upgrade) =>
            Upgrade(HotSpotFieldTypeEnum.Magnetic, (view, field) => view.Get<MagneticFieldUpgrades>().Buy(field, upgrade)),
        _ => null,
    };

    public Func<Application, double>? Number(ReadOnlySpan<string> words)
    {
        // Exactly three words are accepted: "gluon field state" gives the kind "gluon" and the
        // value "state". Null means that the words aren't a number of this class.
        if (words is not [var kind, "field", var what] || TypeOf(kind) is not { } type) return null;
        // Both numbers are 0 if the layer has no such field, so a script can't tell that apart
        // from a real 0.
        return what switch
        {
            "particles" => game => Find(game)?.ParticlesRemainToCollect ?? 0,
            "state" => game => Find(game)?.State ?? 0,
            _ => null,
        };

        // Runs at each reading, so the number can switch to another field when the player changes
        // the layer.
        HotSpotData? Find(Application game) =>
            Nearest(game.Get<GenericFieldsManager>(), game.Get<GameECSViewsManager>().CurrentLayerType, type, static _ => true);
    }

    /// <summary>
    /// The name of the step is what follows "fly to", such as "free gluon field". It is joined at
    /// once because a lambda can't capture a span, while the search itself is left to the lambda.
    /// </summary>
    private static FlyToFieldStep Fly(ReadOnlySpan<string> words, HotSpotFieldTypeEnum type, Func<PlayView, HotSpotData, bool> isMeant) => new(
        string.Join(' ', words[2..]),
        view => Nearest(view.Get<GenericFieldsManager>(), view.Get<GameECSViewsManager>().CurrentLayerType, type, field => isMeant(view, field)));

    /// <summary>
    /// Nearest means nearest to the origin of the world, not to the pilot, so the answer doesn't
    /// depend on where the player is. The result is null if no field meets the condition, and
    /// callers have to handle that.
    /// </summary>
    internal static HotSpotData? Nearest(GenericFieldsManager fields, LayerTypeEnum layer, HotSpotFieldTypeEnum type, Func<HotSpotData, bool> isMeant) =>
        In(fields, layer, type).Where(isMeant).MinBy(static hotSpot => hotSpot.WorldPosition.Length());

    /// <summary>
    /// The layer is stored beside the hot spot and not read from it, so it has to be filtered here,
    /// before only the hot spot is passed on.
    /// </summary>
    private static IEnumerable<HotSpotData> In(GenericFieldsManager fields, LayerTypeEnum layer, HotSpotFieldTypeEnum type) =>
        fields.GetHotSpotDataArray().Where(known => known.Layer == layer && known.HotSpot.FieldType == type).Select(static known => known.HotSpot);

    internal static bool IsHungry(PlayView view, HotSpotData field) => IsIn(HotSpotFieldStateEnum.DeliveryResources, view, field);

    internal static bool IsRipe(PlayView view, HotSpotData field) => IsIn(HotSpotFieldStateEnum.CollectProducts, view, field);

    /// <summary>
    /// A field with a graviton is left out even if its state matches, so hungry and ripe fields are
    /// those without one. The graviton is looked up by the field's OwnerUID.
    /// </summary>
    private static bool IsIn(HotSpotFieldStateEnum state, PlayView view, HotSpotData field) =>
        field.FieldState == state && view.Get<GravitonMediator>().GetGravitonOn(field.OwnerUID) is null;

    /// <summary>Gluon fields with a graviton, sorted from the lowest production.</summary>
    internal static IEnumerable<HotSpotData> Tended(PlayView view, LayerTypeEnum layer) =>
        In(view.Get<GenericFieldsManager>(), layer, HotSpotFieldTypeEnum.Magnetic)
        .Where(field => view.Get<GravitonMediator>().GetGravitonOn(field.OwnerUID) is not null)
        .OrderBy(static field => field.ParticlesCapacity).ThenBy(static field => field.WorldPosition.Length());

    /// <summary>
    /// Scripts say "gluon" where the code says Magnetic. Null for other words makes the patterns
    /// that use this fail, so the words remain free for other commands.
    /// </summary>
    private static HotSpotFieldTypeEnum? TypeOf(string kind) => kind switch
    {
        "gravity" => HotSpotFieldTypeEnum.Gravity,
        "gluon" => HotSpotFieldTypeEnum.Magnetic,
        _ => null,
    };

    private static ActStep Upgrade(HotSpotFieldTypeEnum type, Action<PlayView, HotSpotData> buy) => new(play =>
    {
        // Takes the nearest field without any condition. After "fly to humble gluon field", an
        // upgrade can therefore go to a different field from the one the pilot has reached.
        var field = Nearest(play.View.Get<GenericFieldsManager>(), play.View.Get<GameECSViewsManager>().CurrentLayerType, type, static _ => true)
            ?? throw new PlayException("there is no such field");
        buy(play.View, field);
    });
}
