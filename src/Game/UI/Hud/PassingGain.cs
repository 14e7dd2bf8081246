namespace Quenvell.UI;

/// <summary>Adds up what the player gains in quick succession, and shows the sum in place of other widgets until the player has read it.</summary>
internal sealed class PassingGain(Label text, GameTime time, double secondsToRead, Func<int, string> tell, params Widget[] others)
{
    private (int Sum, double At) _gain;

    public void Add(int gain)
    {
        if (gain > 0) Show(_gain.Sum + gain);
    }

    public void Update()
    {
        if (text.Active && time.Elapsed - _gain.At >= secondsToRead) Show(0);
    }

    private void Show(int sum)
    {
        _gain = (sum, time.Elapsed);
        text.Active = sum > 0;
        foreach (var other in others) other.Active = sum == 0;
        text.Text = $"+{tell(sum)}";
    }
}
