namespace Quenvell.Screens;

/// <summary>The joystick over the plasma: drag anywhere, or use WASD, the arrow keys or a gamepad.</summary>
public sealed class SteeringScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<GroundPainter>();
        bind.Single<SteeringShowcase>();
    }
}
