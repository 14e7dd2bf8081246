namespace Quenvell.Game;

/// <summary>
/// "fly to gravity field", "fly to gluon field": the nearest to the middle. "upgrade gluon field Stock" buys a level for it,
/// "gravity field particles" and "gluon field state" are numbers of it.
/// </summary>
internal sealed class FieldPlayWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) => words switch
    {
        ["fly", "to", var kind, "field"] when TypeOf(kind) is { } type => new FlyToFieldStep(type),
        ["upgrade", "gravity", "field", var name] => new UpgradeFieldStep(HotSpotFieldTypeEnum.Gravity, name),
        ["upgrade", "gluon", "field", var name] => new UpgradeFieldStep(HotSpotFieldTypeEnum.Magnetic, name),
        _ => null,
    };

    public Func<Application, double>? Number(ReadOnlySpan<string> words)
    {
        if (words is not [var kind, "field", var what] || TypeOf(kind) is not { } type) return null;
        return what switch
        {
            "particles" => game => Nearest(game.Get<GenericFieldsManager>(), game.Get<GameECSViewsManager>(), type)?.ParticlesRemainToCollect ?? 0,
            "state" => game => Nearest(game.Get<GenericFieldsManager>(), game.Get<GameECSViewsManager>(), type)?.State ?? 0,
            _ => null,
        };
    }

    internal static HotSpotData? Nearest(GenericFieldsManager fields, GameECSViewsManager views, HotSpotFieldTypeEnum type) => fields.GetHotSpotDataArray()
        .Where(known => known.Layer == views.CurrentLayerType && known.HotSpot.FieldType == type)
        .Select(static known => known.HotSpot)
        .MinBy(static hotSpot => hotSpot.WorldPosition.Length());

    private static HotSpotFieldTypeEnum? TypeOf(string kind) => kind switch
    {
        "gravity" => HotSpotFieldTypeEnum.Gravity,
        "gluon" => HotSpotFieldTypeEnum.Magnetic,
        _ => null,
    };
}

internal sealed class FlyToFieldStep(HotSpotFieldTypeEnum type) : IPlayStep
{
    private const float Near = 4;
    private const float Braking = 25;
    private int _rested;
    private int _patience = 60 * GameTime.TicksPerSecond;

    public bool IsDone(Playthrough play)
    {
        var field = FieldPlayWords.Nearest(play.View.Get<GenericFieldsManager>(), play.View.Get<GameECSViewsManager>(), type);
        if (field is null || play.View.Pilot is not { } pilot || _patience-- == 0) throw new PlayException("there is no way to such a field");
        var place = new Vector3(field.WorldPosition.X, pilot.Y, field.WorldPosition.Y);
        var distance = Vector3.Distance(place, pilot);
        _rested = distance < Near ? _rested + 1 : 0;
        play.Steer(_rested > 0 ? Vector2.Zero : play.View.StickTowards(place) * Math.Min(1, distance / Braking));

        // A lesson that begins there holds the pilot.
        return _rested > GameTime.TicksPerSecond / 2 || (distance < field.Radius + Near && play.View.Get<TutorialManager>().IsTutorialStarted);
    }
}

internal sealed class UpgradeFieldStep(HotSpotFieldTypeEnum type, string upgrade) : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        var field = FieldPlayWords.Nearest(play.View.Get<GenericFieldsManager>(), play.View.Get<GameECSViewsManager>(), type) ?? throw new PlayException("there is no such field");
        if (type == HotSpotFieldTypeEnum.Gravity) play.View.Get<GravityFieldsManager>().Buy(field, Enum.Parse<GravityFieldsUpgradeTypeEnum>(upgrade));
        else play.View.Get<MagneticFieldsManager>().Buy(field, Enum.Parse<MagneticFieldsUpgradeTypeEnum>(upgrade));
        return true;
    }
}
