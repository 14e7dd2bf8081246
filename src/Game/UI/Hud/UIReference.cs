namespace Quenvell.UI;

/// <summary>Lets others find its object by a name: effects that fly there, tutorials that point at it. Rows of a list get their name from code.</summary>
public sealed class UIReference : SceneComponent
{
    private UIManager _uiManager = null!;

    public UITypeEnum Type { get; set; }

    public void Init(UIManager uiManager) => _uiManager = uiManager;

    protected override void Created() => _uiManager.Add(this);

    protected override void Destroyed() => _uiManager.Remove(this);
}
