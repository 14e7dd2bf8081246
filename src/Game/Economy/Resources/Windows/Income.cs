namespace Quenvell.UI;

/// <summary>Shows the net income of a resource in large letters, and how much is made and used up.</summary>
public sealed class Income : SceneComponent
{
    [Content] private readonly Label _net = null!;
    [Content] private readonly Label _gross = null!;

    public void Show(ResourceTypeEnum resource, double net, double gross, RateUnit unit)
    {
        RateRow.Show(_net, net, unit);
        _gross.Text = gross > net ? $"{unit.Tell(gross)} made, {unit.Tell(gross - net)} used {ResourceTexts.TellPurpose(resource)}" : "";
    }
}
