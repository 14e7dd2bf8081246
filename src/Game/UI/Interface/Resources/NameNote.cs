namespace Quenvell.UI;

/// <summary>
/// Shows the name of an icon when the pointer comes to rest on it, unless the name is already written next to it. It isn't shown if the icon itself has come
/// under the pointer, for example in a new window.
/// </summary>
public sealed class NameNote : ButtonNote
{
    private const double SecondsToRest = 0.35;

    [Content] private readonly Label _name = null!;

    private BlueprintMediator _blueprints = null!;
    private CanvasPointer _pointer = null!;
    private GameTime _time = null!;
    private Widget? _hovered;
    private Vector2 _position;
    private double _since;

    protected override bool IsOptional => true;

    protected override double SecondsToRead => double.PositiveInfinity;

    public void Init(BlueprintMediator blueprints, CanvasPointer pointer, GameTime time) => (_blueprints, _pointer, _time) = (blueprints, pointer, time);

    protected override void Updated()
    {
        var hasMoved = _pointer.Position != _position;
        _position = _pointer.Position;
        if (hasMoved) _since = _time.Elapsed;
        if (_pointer.Hovered != _hovered)
        {
            _hovered = _pointer.Hovered;
            if (!hasMoved) _since = double.PositiveInfinity;
            Hide();
        }
        else if (!IsShown && _time.Elapsed >= _since + SecondsToRest)
        {
            _since = double.PositiveInfinity;
            if (_hovered?.Get<IconTextBox>() is { ResourceType: not ResourceTypeEnum.None and var resource }) Show(_hovered, resource);
        }

        base.Updated();
    }

    private void Show(Widget icon, ResourceTypeEnum resource)
    {
        var name = _blueprints.FindRecipe(resource)?.DisplayName ?? ResourceTexts.NameOf(resource);
        if (Says(icon, name) || Says(icon, ResourceTexts.NameOf(resource))) return;
        _name.Text = name;
        ShowBeside(icon);
    }

    private static bool Says(SceneObject at, string name) =>
        (at is Label label && label.Text.Contains(name, StringComparison.OrdinalIgnoreCase)) || at.Children.Any(child => Says(child, name));
}
