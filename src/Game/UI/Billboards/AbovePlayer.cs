namespace Quenvell.UI;

/// <summary>Moves a billboard back when the player stands behind the place that it belongs to: it would hide his head.</summary>
public sealed class AbovePlayer : SceneComponent
{
    private const float Furthest = 30;

    /// <summary>Away from the camera, over the ground.</summary>
    private static readonly Vector3 Back = Vector3.Normalize(-StructurePlace.Before(1) with { Y = 0 });

    private PlayerManager _player = null!;
    private Pin _pin = null!;

    public void Init(PlayerManager player) => _player = player;

    protected override void Created() => _pin = Object.Get<Pin>()!;

    protected override void Updated()
    {
        var behind = _player.GetPlayerPosition() is { } player && _pin.Point is { } place ? Vector3.Dot(player - place, Back) : 0;
        _pin.Shift = Back * Math.Clamp(behind, 0, Furthest);
    }
}
