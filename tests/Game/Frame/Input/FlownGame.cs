namespace Quenvell.Tests;

/// <summary>A game with camera and joystick over an open area, for tests that steer.</summary>
public sealed class FlownGame : IDisposable
{
    public const float Reach = 280;

    public FlownGame()
    {
        Joystick = Game.Make<SceneObject>("Input/Joystick.xml");
        Game.Make<SceneObject>("Camera/GameCamera.xml");
        Game.Fire(new InitializeGridSizeSignal { GridWidth = 70, GridHeight = 70 });
        Game.Fire(GameECSViewSignal.For(LayerTypeEnum.QGP));
        Game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        Game.Tick(2);
    }

    public PlayedGame Game { get; } = new();

    public SceneObject Joystick { get; }

    /// <summary>The point on the ground in the middle of the picture.</summary>
    public Vector3 Centre => Game.Get<CameraComponentData>().CameraCenterPosition;

    /// <summary>Whether the ring of the joystick is visible.</summary>
    public bool IsSteered => Joystick.Find("Joystick")!.Active;

    public void Give(InputEventKind kind, Key key = Key.None, float x = 0, float y = 0) =>
        Game.Host.Give(new InputEvent(kind, key, new Vector2(x, y), kind == InputEventKind.Stick ? new Vector2(x, y) : default));

    /// <summary>Presses in the middle of the screen and pulls up beyond the ring.</summary>
    public void DragUp()
    {
        Give(InputEventKind.PointerDown, Key.MouseLeft, 800, 450);
        Give(InputEventKind.PointerMove, Key.None, 800, 200);
        Game.Tick();
    }

    public void Dispose() => Game.Dispose();
}
