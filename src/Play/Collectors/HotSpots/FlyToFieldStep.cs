namespace Quenvell.Play;

/// <summary>Flies to a field. If another field is so near that its card is shown instead, the player goes to the far side of the meant one.</summary>
internal sealed class FlyToFieldStep(string name, Func<PlayView, HotSpotData?> find) : IPlayStep
{
    /// <summary>Distance from the middle, as a share of the distance between the fields.</summary>
    private const float Aside = 0.4f;

    private readonly FlyToStep _way = new(name, view => find(view)?.Place);
    private FlyToStep? _aside;

    public bool IsDone(Playthrough play)
    {
        if (_aside is not null) return _aside.IsDone(play);
        if (!_way.IsDone(play)) return false;
        if (find(play.View) is not { } field || FindShown(play.View, field.FieldType) is not { } shown || shown == field) return true;
        var place = Vector3.Lerp(field.Place, shown.Place, -Aside);
        _aside = new FlyToStep(name, _ => place);
        return false;
    }

    /// <summary>Returns the field that the card for this type describes now.</summary>
    private static HotSpotData? FindShown(PlayView view, HotSpotFieldTypeEnum type) =>
        view.FindWidget(type == HotSpotFieldTypeEnum.Gravity ? "SimplifiedBillboardGravity" : "BillboardMagnetic")?.Get<BillboardDiegetic>() is { } card
            ? view.Get<GenericFieldsManager>().GetHotSpotDataByGUID(card.UID).HotSpot
            : null;
}
