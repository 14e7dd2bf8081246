namespace Quenvell.UI;

/// <summary>Shows the name of an icon when the pointer rests on it, unless the name is already written next to it.</summary>
public sealed class NameNote : ButtonNote
{
    private const double SecondsToRest = 0.35;

    [Content] private readonly Label _name = null!;

    private BlueprintMediator _blueprints = null!;
    private CanvasPointer _pointer = null!;
    private GameTime _time = null!;
    private Widget? _hovered;
    private double _since;

    protected override bool IsOptional => true;

    protected override double SecondsToRead => double.PositiveInfinity;

    public void Init(BlueprintMediator blueprints, CanvasPointer pointer, GameTime time) => (_blueprints, _pointer, _time) = (blueprints, pointer, time);

    protected override void Updated()
    {
        if (_pointer.Hovered != _hovered)
        {
            _hovered = _pointer.Hovered;
            _since = _time.Elapsed;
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
