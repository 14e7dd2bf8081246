namespace Corvamere.Engine.Tests;

public sealed class GlideTest
{
    [Theory]
    [InlineData(0)]
    [InlineData(30)]
    public void A_glide_is_still_exact_after_days_of_play(double days)
    {
        var glide = new Glide();
        var start = days * 86400;
        glide.Towards(0, start, 0.1f, Ease.Linear);
        glide.Towards(1, start, 0.1f, Ease.Linear);
        Assert.Equal(0.5f, glide.Towards(1, start + 0.05, 0.1f, Ease.Linear), 0.01f);
    }
}
