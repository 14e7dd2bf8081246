namespace Quenvell.Main;

/// <summary>Shows the text of <see cref="SaveTroubleNotice"/>.</summary>
public sealed class SaveTroubleController : SceneComponent
{
    [Content] private readonly Label _reason = null!;

    [Service] private readonly SaveTroubleNotice _notice = null!;

    protected override void Enabled() => Updated();

    protected override void Updated() => _reason.Text = _notice.Text ?? _reason.Text;
}
