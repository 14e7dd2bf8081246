namespace Quenvell.Game;

/// <summary>Where a mission is worked on.</summary>
public readonly record struct MissionPlace(LayerTypeEnum Layer, Vector3 Position);

/// <summary>Finds the place for missions of one kind. Features add theirs with <see cref="MissionBindings.MissionPlace{TService}"/>.</summary>
public abstract class MissionPlaceRule(MissionTypeEnum kind)
{
    internal MissionTypeEnum Kind => kind;

    /// <summary>Null as long as nothing can be done for the mission.</summary>
    internal abstract MissionPlace? Find(MissionSO mission);
}

internal sealed class MissionPlaceRule<TService>(MissionTypeEnum kind, Func<MissionSO, TService, MissionPlace?> find) : MissionPlaceRule(kind)
{
    private TService _service = default!;

    public void Init(TService service) => _service = service;

    internal override MissionPlace? Find(MissionSO mission) => find(mission, _service);
}
