namespace Quenvell.UI;

/// <summary>Marks a container of the HUD. Labels in the world don't cover its children.</summary>
public sealed class HudPart : SceneComponent
{
    [Service] private readonly HudParts _parts = null!;

    /// <summary>Whether the container lies along the top of the screen. Moving signs stay below it.</summary>
    public bool IsAbove { get; set; }

    protected override void Created() => _parts.Add(this);

    protected override void Destroyed() => _parts.Remove(this);
}
