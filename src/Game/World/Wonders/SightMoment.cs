namespace Quenvell.UI;

/// <summary>Celebrates the first visit to a sight in space. As soon as the player rests there, the camera shows all of it.</summary>
public sealed class SightMoment : GoldenMoment
{
    /// <summary>Seconds for which the player sees the letters before the camera shows the sight.</summary>
    private const float SecondsToView = 2.75f;

    [Content] private readonly Label _caption = null!;
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _next = null!;
    [Content] private readonly Label _brings = null!;

    private WonderFacts _facts = null!;
    private MomentView _view = null!;
    private PlayerFlight _flight = null!;
    private Stage _stage = null!;
    private Wonder? _sight;
    private WonderNews? _news;
    private bool _awaitsView;

    protected override bool IsOutOfSight => _sight is { Looks: var looks } && _stage.Main is { View: var view } && !view.Sees(looks.Place, looks.Size / 2);

    public void Init(WonderFacts facts, MomentView view, PlayerFlight flight, Stage stage) => (_facts, _view, _flight, _stage) = (facts, view, flight, stage);

    protected override void Created()
    {
        base.Created();
        _facts.SightFound += OnSight;
    }

    protected override void Destroyed() => _facts.SightFound -= OnSight;

    protected override void Updated()
    {
        base.Updated();
        if (!_awaitsView || _flight.IsMoving) return;
        _awaitsView = false;
        if (!IsOutOfSight) _view.Open(() => _sight!.Looks.Place, after: SecondsToView, best: MomentView.Wide);
    }

    protected override void Write()
    {
        var news = _news ??= _facts.Count(_sight!); // The letters appear again if something has covered them.
        (_caption.Text, _title.Text, _next.Text, _brings.Text) = ($"NEW SIGHT  {news.Gain}", news.Name, news.Fact, news.Count);
        _brings.Active = true;
        _awaitsView = true;
    }

    private void OnSight(Wonder sight)
    {
        (_sight, _news) = (sight, null);
        Celebrate();
    }
}
