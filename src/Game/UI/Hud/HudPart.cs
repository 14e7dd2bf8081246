namespace Quenvell.UI;

/// <summary>Marks a container of the HUD: what it holds is solid, and labels of the world keep clear of it.</summary>
public sealed class HudPart : SceneComponent
{
    private HudParts _parts = null!;

    /// <summary>It lies along the top, and what moves over the world stays below it.</summary>
    public bool IsAbove { get; set; }

    public void Init(HudParts parts) => _parts = parts;

    protected override void Created() => _parts.Add(this);

    protected override void Destroyed() => _parts.Remove(this);
}
