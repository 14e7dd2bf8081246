namespace Quenvell.UI;

/// <summary>Celebrates the first visit to a sight in space. As soon as the player pauses there, the camera shows all of it.</summary>
public sealed class SightMoment : GoldenMoment
{
    /// <summary>Breadth and height of what is drawn of a sight, relative to its size.</summary>
    private const float Extent = 1.2f;

    [Content] private readonly Label _caption = null!;
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _next = null!;
    [Content] private readonly Label _brings = null!;

    [Service] private readonly WonderFacts _facts = null!;
    [Service] private readonly MomentView _view = null!;
    [Service] private readonly UnaskedShows _shows = null!;
    [Service] private readonly PlayerFlight _flight = null!;
    [Service] private readonly Stage _stage = null!;

    private Wonder? _sight;
    private WonderNews? _news;
    private bool _awaitsView;

    protected override bool IsOutOfSight => _sight is { Looks: var looks } && _stage.Main is { View: var view } && !view.Sees(looks.Place, looks.Size / 2);

    /// <summary>While the player flies past, the letters stay in their place.</summary>
    protected override Box Subject
    {
        get
        {
            if (_sight is not { Looks: var looks } || _flight.IsMoving || _stage.Main is not { View: var view }) return default;
            var middle = view.ToScreen(looks.Place);
            var extent = Extent * Vector2.Distance(middle, view.ToScreen(looks.Place + view.Right * looks.Size));
            return Box.Around(middle, extent, extent);
        }
    }

    protected override void Created()
    {
        base.Created();
        _facts.SightFound += OnSight;
    }

    protected override void Destroyed() => _facts.SightFound -= OnSight;

    protected override void Updated()
    {
        base.Updated();
        if (!_awaitsView || SecondsLeft == 0 || _flight.IsMoving || !_shows.MayBegin) return;
        _awaitsView = false;
        if (!IsOutOfSight) _view.Open(() => _sight!.Looks.Place, after: SecondsLeft, best: MomentView.Wide);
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
