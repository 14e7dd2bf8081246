namespace Quenvell.UI;

/// <summary>Lets others find its object by a name: effects that fly there, tutorials that point at it.</summary>
public sealed class UIReference : SceneComponent
{
    public UITypeEnum Type { get; set; }
}
