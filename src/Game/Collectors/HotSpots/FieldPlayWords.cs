namespace Quenvell.Game;

/// <summary>
/// "fly to gravity field", "fly to gluon field": the nearest to the middle. "fly to free gravity field": the nearest without a graviton;
/// "fly to idle gluon field": one that waits to be fed or emptied. "upgrade gluon field Stock" buys a level for the
/// nearest, "gravity field particles" and "gluon field state" are numbers of it.
/// </summary>
internal sealed class FieldPlayWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) => words switch
    {
        ["fly", "to", var kind, "field"] when TypeOf(kind) is { } type => Fly(words, type, static (_, _) => true),
        ["fly", "to", "free", var kind, "field"] when TypeOf(kind) is { } type =>
            Fly(words, type, static (view, field) => !view.Get<FieldAutomation>().IsBuilt(StructureTypeEnum.Graviton, field)),
        ["fly", "to", "idle", "gluon", "field"] =>
            Fly(words, HotSpotFieldTypeEnum.Magnetic, IsIdle),
        ["upgrade", "gravity", "field", var name] => new UpgradeFieldStep(HotSpotFieldTypeEnum.Gravity, name),
        ["upgrade", "gluon", "field", var name] => new UpgradeFieldStep(HotSpotFieldTypeEnum.Magnetic, name),
        _ => null,
    };

    public Func<Application, double>? Number(ReadOnlySpan<string> words)
    {
        if (words is not [var kind, "field", var what] || TypeOf(kind) is not { } type) return null;
        return what switch
        {
            "particles" => game => Find(game)?.ParticlesRemainToCollect ?? 0,
            "state" => game => Find(game)?.State ?? 0,
            _ => null,
        };

        HotSpotData? Find(Application game) => Nearest(game.Get<GenericFieldsManager>(), game.Get<GameECSViewsManager>(), type, static _ => true);
    }

    /// <summary>What a field has made is its graviton's, if it has one.</summary>
    private static bool IsIdle(PlayView view, HotSpotData field) => (HotSpotFieldStateEnum)field.State switch
    {
        HotSpotFieldStateEnum.Production => false,
        HotSpotFieldStateEnum.CollectProducts => !view.Get<FieldAutomation>().IsBuilt(StructureTypeEnum.Graviton, field),
        _ => true,
    };

    private static FlyToStep Fly(ReadOnlySpan<string> words, HotSpotFieldTypeEnum type, Func<PlayView, HotSpotData, bool> isMeant) => new(
        string.Join(' ', words[2..]),
        view => Nearest(view.Get<GenericFieldsManager>(), view.Get<GameECSViewsManager>(), type, field => isMeant(view, field))?.Place);

    internal static HotSpotData? Nearest(GenericFieldsManager fields, GameECSViewsManager views, HotSpotFieldTypeEnum type, Func<HotSpotData, bool> isMeant) =>
        fields.GetHotSpotDataArray()
            .Where(known => known.Layer == views.CurrentLayerType && known.HotSpot.FieldType == type)
            .Select(static known => known.HotSpot)
            .Where(isMeant)
            .MinBy(static hotSpot => hotSpot.WorldPosition.Length());

    private static HotSpotFieldTypeEnum? TypeOf(string kind) => kind switch
    {
        "gravity" => HotSpotFieldTypeEnum.Gravity,
        "gluon" => HotSpotFieldTypeEnum.Magnetic,
        _ => null,
    };
}

internal sealed class UpgradeFieldStep(HotSpotFieldTypeEnum type, string upgrade) : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        var field = FieldPlayWords.Nearest(play.View.Get<GenericFieldsManager>(), play.View.Get<GameECSViewsManager>(), type, static _ => true) ?? throw new PlayException("there is no such field");
        if (type == HotSpotFieldTypeEnum.Gravity) play.View.Get<GravityFieldsManager>().Buy(field, Enum.Parse<GravityFieldsUpgradeTypeEnum>(upgrade));
        else play.View.Get<MagneticFieldsManager>().Buy(field, Enum.Parse<MagneticFieldsUpgradeTypeEnum>(upgrade));
        return true;
    }
}
