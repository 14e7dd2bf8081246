namespace Quenvell.Tests;

public sealed class GameUtilsTest
{
    [Theory]
    [InlineData("1.2.0035", true)]
    [InlineData("1.3.0001", true)]
    [InlineData("1.2.0034", false)]
    [InlineData("1.1.9999", false)]
    [InlineData("1.10.0001", true)]
    [InlineData("1.2.34.0", false)]
    [InlineData("2", true)]
    [InlineData("", false)]
    [InlineData("abc", false)]
    [InlineData("9.x", false)]
    public void Versions_compare_by_their_numbers(string announced, bool newer) =>
        Assert.Equal(newer, ApplicationUtils.CheckIfNewApplicationVersion(announced, "1.2.0034"));

    [Fact]
    public void The_running_version_is_known_and_not_newer_than_itself()
    {
        Assert.Matches(@"^\d+(\.\d+)+$", ApplicationUtils.Version);
        Assert.False(ApplicationUtils.CheckIfNewApplicationVersion(ApplicationUtils.Version));
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("A", "A")]
    [InlineData("StarFormation", "Star Formation")]
    [InlineData("GravityField2", "Gravity Field2")]
    [InlineData("QGPLayer", "QGPLayer")]
    public void Names_from_the_code_are_split_into_words(string name, string words) => Assert.Equal(words, StringUtils.ToReadableFormatWithSpaces(name));

    [Theory]
    [InlineData(0, 20)]
    [InlineData(50, 64)]
    public void Larger_fields_hold_more_particles(float radius, int particles) =>
        Assert.Equal(particles, MathUtils.GetParticlesAmountBasedOnRadius(radius));

    [Theory]
    [InlineData(101, 200, 110)]
    [InlineData(100, 100, 100)]
    [InlineData(0, 0, 0)]
    [InlineData(-15, 0, -10)]
    public void Rewards_are_rounded_up(int amount, int hundreds, int tens) =>
        Assert.Equal((hundreds, tens), (MathUtils.CeilToNearest100(amount), MathUtils.CeilToNearest10(amount)));

    [Fact]
    public void Particles_show_what_was_taken_in_its_shares()
    {
        var taken = new Dictionary<ResourceTypeEnum, int> { [ResourceTypeEnum.Quark] = -3_000, [ResourceTypeEnum.Electron] = -1_000 };
        var particles = ParticleUtils.GetParticlesToSpawnAnimations(taken, 1_000, new SeededRandom(1));
        Assert.Equal(1_000, particles.Length);
        Assert.InRange(particles.Count(kind => kind == ResourceTypeEnum.Quark), 700, 800);
        Assert.DoesNotContain(ResourceTypeEnum.None, particles);
        Assert.Empty(ParticleUtils.GetParticlesToSpawnAnimations([], 100, new SeededRandom(1)));
    }
}
