namespace Quenvell.Game;

/// <summary>Finds the place for errands of one kind. Features add their rules with <see cref="MissionBindings.MissionPlace{TService}"/>.</summary>
public abstract class MissionPlaceRule(MissionTypeEnum kind)
{
    internal MissionTypeEnum Kind => kind;

    /// <summary>Returns null as long as nothing can be done.</summary>
    internal abstract MissionPlace? Find(Errand errand);
}

internal sealed class MissionPlaceRule<TService>(MissionTypeEnum kind, Func<Errand, TService, MissionPlace?> find) : MissionPlaceRule(kind)
{
    private TService _service = default!;

    public void Init(TService service) => _service = service;

    internal override MissionPlace? Find(Errand errand) => find(errand, _service);
}
