namespace Quenvell.UI;

/// <summary>
/// Covers a button with a question before the player spends much or ends something for good, so that they don't think it is done. The question stays until they
/// press again or do something else.
/// </summary>
public sealed class PressAgainNote : SceneComponent
{
    [Service] private readonly MainButton _main = null!;
    [Service] private readonly Templates _templates = null!;

    private Widget? _asked;
    private SceneObject? _note;

    protected override void Updated()
    {
        if (_asked == _main.Asked) return;
        _note?.Destroy();
        _asked = _main.Asked;
        _note = _asked is null ? null : Cover(_asked);
    }

    private SceneObject Cover(Widget button)
    {
        var note = _templates.Create("Interface/PressAgainNote.xml", button);
        var (question, reason) = (note.Find<Label>("Question"), note.Find<Label>("Reason"));
        var keys = button.Get<PressedByKeys>();
        question.Text = keys?.Question ?? PressedByKeys.UsualQuestion;
        reason.Text = keys?.Warning ?? (question.Text == PressedByKeys.UsualQuestion ? ButtonCosts.TellLoss(button) : "");
        if (reason.Text.Length > 0) question.Margin = question.Margin with { Bottom = reason.Height };
        if (button.Find("KeySign") is { } sign) button.Add(sign); // The sign of the key stays visible.
        return note;
    }
}
