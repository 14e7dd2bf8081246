namespace Quenvell.Main;

/// <summary>Shows the text of <see cref="SaveTroubleNotice"/>.</summary>
public sealed class SaveTroubleController : SceneComponent
{
    [Content] private readonly Label _reason = null!;

    private SaveTroubleNotice _notice = null!;

    public void Init(SaveTroubleNotice notice) => _notice = notice;

    protected override void Enabled() => Updated();

    protected override void Updated() => _reason.Text = _notice.Text ?? _reason.Text;
}
