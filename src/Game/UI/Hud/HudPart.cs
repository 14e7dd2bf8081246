namespace Quenvell.UI;

/// <summary>Marks a container of the HUD: what it holds is solid, and labels of the world keep clear of it.</summary>
public sealed class HudPart : SceneComponent
{
    private HudParts _parts = null!;

    public void Init(HudParts parts) => _parts = parts;

    protected override void Created() => _parts.Add(this);

    protected override void Destroyed() => _parts.Remove(this);
}
