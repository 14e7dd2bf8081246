namespace Quenvell.UI;

/// <summary>Tells who comes back wounded how much health he has left, and leads to the med pod.</summary>
public sealed class WoundRow : SceneComponent
{
    [Content] private readonly Label _name = null!;
    [Content] private readonly Button _goButton = null!;

    private PlayerHealthManager _health = null!;
    private StructureManager _structures = null!;
    private WayToMachine _way = null!;
    private Action<Action>? _leave;

    public void Init(PlayerHealthManager health, StructureManager structures, WayToMachine way) =>
        (_health, _structures, _way) = (health, structures, way);

    /// <param name="leave">Closes the window, then sets out.</param>
    public void Show(Action<Action> leave)
    {
        _leave = leave;
        Object.Active = _health.IsWounded && _structures.IsStructureBuilt(StructureTypeEnum.HealingStructure);
        _name.Text = $"You have {_health.CurrentPlayerHealth} of {_health.MaxPlayerHealth} health";
    }

    protected override void Created() => _goButton.Clicked += () => _leave!(() => _way.Take(StructureTypeEnum.HealingStructure));
}
