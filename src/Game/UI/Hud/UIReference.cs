namespace Quenvell.UI;

/// <summary>
/// Makes its object available in <see cref="UIManager"/>, for effects that fly there and lessons that point at it. For the rows of a list, code sets the type.
/// </summary>
public sealed class UIReference : SceneComponent
{
    [Service] private readonly UIManager _uiManager = null!;

    public UITypeEnum Type { get; set; }

    protected override void Created() => _uiManager.Add(this);

    protected override void Destroyed() => _uiManager.Remove(this);
}
