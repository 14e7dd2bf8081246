namespace Quenvell.Game;

/// <summary>Finds the sight of space under the pointer while the player sees the sector from far away.</summary>
public sealed class PointedSight(
    WondersSO wonders, ExperienceManager experience, SpaceMediator space, CameraManager camera, PlayerFreedom freedom, CanvasPointer pointer,
    Stage stage)
{
    /// <summary>Smallest distance on the screen at which the pointer reaches a sight, in units of the canvas.</summary>
    private const float Reach = 24;

    /// <summary>Returns null if there is none.</summary>
    public WonderSO? Find()
    {
        if (!space.IsOverSector || !camera.IsFarAway || !freedom.SeesWorld || stage.Main is not { View: var view }) return null;
        if (pointer.TakesPointer(pointer.Position)) return null;
        foreach (var sight in wonders.Layers[LayerTypeEnum.Space])
        {
            if (sight.Level > experience.CurrentPlayerLevel) continue;
            var middle = view.ToScreen(sight.Place);
            var radius = Vector2.Distance(middle, view.ToScreen(sight.Place + view.Right * sight.Size));
            if (Vector2.Distance(middle, pointer.Position) < Math.Max(radius, Reach * Canvas.ScaleFor(view.Screen))) return sight;
        }

        return null;
    }
}
