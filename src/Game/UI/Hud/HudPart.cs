namespace Quenvell.UI;

/// <summary>Marks a container of the HUD. Cards in the world don't cover its children.</summary>
public sealed class HudPart : SceneComponent
{
    [Service] private readonly HudParts _parts = null!;

    protected override void Created() => _parts.Add(this);

    protected override void Destroyed() => _parts.Remove(this);
}
