namespace Quenvell.UI;

/// <summary>
/// In layers with many things, only the billboard of the nearest one is visible, unless a lesson points at another one. Billboards are also hidden while the
/// player flies under them.
/// </summary>
public sealed class NearestBillboard(GameECSViewsManager views, PlayerManager player, HighlightModel highlight, GameTime time)
{
    /// <summary>Another object must be this much nearer before its billboard replaces the current one.</summary>
    private const float ClearlyNearer = 8;

    /// <summary>The player stops this far in front of the middle of a building. A field there may be as near.</summary>
    private const float BeforeBuilding = 16;

    private const float FadePerSecond = 8;

    private Widget? _nearest;

    /// <param name="signs">Everything that is shown over the world. Objects without a <see cref="Pin"/>, such as the signpost, aren't billboards.</param>
    public void Choose(IReadOnlyList<SceneObject> signs)
    {
        if (views.CurrentLayerType is not (LayerTypeEnum.QGP or LayerTypeEnum.Atom)) ShowAll(signs);
        else if (player.GetPlayerPosition() is { } place) ShowNearest(signs, place);
    }

    private void ShowNearest(IReadOnlyList<SceneObject> signs, Vector3 player)
    {
        if (_nearest is { Active: false }) _nearest = null;
        var distance = _nearest is null ? float.PositiveInfinity : DistanceTo(_nearest) - ClearlyNearer;
        for (var i = 0; i < signs.Count; i++)
        {
            if (signs[i] is Widget { Active: true } billboard && DistanceTo(billboard) is var its && its < distance)
            {
                _nearest = billboard;
                distance = its;
            }
        }

        for (var i = 0; i < signs.Count; i++)
        {
            if (signs[i] is not Widget { Active: true } billboard || billboard.Get<Pin>() is null) continue;
            billboard.Alpha = billboard.Get<BillboardDiegetic>()?.MakesWay() == true
                ? 0
                : billboard.Alpha.Toward(billboard == _nearest || highlight.IsOn ? 1 : 0, FadePerSecond * time.Delta);
        }

        float DistanceTo(Widget billboard) =>
            billboard.Get<Pin>()?.Point is { } place
                ? Vector3.Distance(place.Flat(), player.Flat()) - (billboard.Get<BillboardDiegetic>() is QuestBillboardDiegetic ? BeforeBuilding : 0)
                : float.PositiveInfinity;
    }

    /// <summary>Also shows billboards that were hidden when the player left the previous layer.</summary>
    private void ShowAll(IReadOnlyList<SceneObject> signs)
    {
        if (_nearest is null) return;
        _nearest = null;
        foreach (var sign in signs) if (sign is Widget billboard && billboard.Get<Pin>() is not null) billboard.Alpha = 1;
    }
}
