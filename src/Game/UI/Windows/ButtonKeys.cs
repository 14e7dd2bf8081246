namespace Quenvell.UI;

/// <summary>
/// Lets the arrow keys and WASD choose buttons while something covers the world. Otherwise they steer the pilot or choose a cell of a collection table, and
/// only Tab chooses buttons, and outside the tables the gamepad's cross.
/// </summary>
public sealed class ButtonKeys(
    KeyPointer keys, WindowsModel windows, HudParts hud, ConversationInput conversation, HighlightModel highlight, PlayerFreedom freedom, Scenes scenes,
    CameraModel camera, PhysicsTableManager tables)
    : IInitializable, ITickable
{
    /// <summary>A player who flies on has finished with the button.</summary>
    public void Initialize() => camera.Steered += keys.Leave;

    public void Tick()
    {
        // While a lesson asks for a button, the keys press that one.
        keys.IsOn = scenes.IsLoaded(nameof(SceneTypeEnum.UI)) && !conversation.IsTalking && !highlight.IsOn;
        var isOverTable = tables.GetPhysicsTable != PhysicsTableTypeEnum.None && windows.Top is null;
        keys.TakesArrows = hud.Drawer is not null || (!freedom.SeesWorld && !isOverTable);
        keys.TakesCross = !isOverTable;
        keys.Within = hud.Drawer ?? windows.Top?.Widget;
        keys.Beside = hud.Column;
    }
}
