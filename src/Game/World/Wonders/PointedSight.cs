namespace Quenvell.Game;

/// <summary>Finds the sight of space under the pointer while the player sees the sector from far away. Its name belongs to it.</summary>
public sealed class PointedSight(
    WondersSO wonders, SpaceSights sights, SpaceMediator space, CameraManager camera, PlayerFreedom freedom, CanvasPointer pointer,
    Stage stage)
{
    /// <summary>Smallest distance on the screen at which the pointer reaches a sight, in units of the canvas.</summary>
    private const float Reach = 24;

    /// <summary>The sight whose name is shown, and the area of the name on the screen.</summary>
    public (WonderSO Sight, Box Area)? Name { get; set; }

    public bool IsMapShown => space.IsOverSector && camera.IsFarAway && freedom.SeesWorld;

    /// <summary>Returns null if there is none.</summary>
    public WonderSO? Find()
    {
        if (!IsMapShown || stage.Main is not { View: var view } || pointer.TakesPointer(pointer.Position)) return null;
        if (Name is { } name && name.Area.Contains(pointer.Position)) return name.Sight;
        foreach (var sight in wonders.Layers[LayerTypeEnum.Space])
        {
            if (!sights.Shines(sight)) continue;
            var middle = view.ToScreen(sight.Place);
            var radius = Vector2.Distance(middle, view.ToScreen(sight.Place + view.Right * sight.Size));
            if (Vector2.Distance(middle, pointer.Position) < Math.Max(radius, Reach * Canvas.ScaleFor(view.Screen))) return sight;
        }

        return null;
    }
}
