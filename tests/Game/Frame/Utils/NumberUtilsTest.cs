using System.Globalization;

namespace Quenvell.Tests;

public sealed class NumberUtilsTest
{
    [Theory]
    [InlineData(0, "0")]
    [InlineData(999, "999")]
    [InlineData(1_000, "1k")]
    [InlineData(1_005, "1k")]
    [InlineData(1_200, "1.2k")]
    [InlineData(1_999, "1.99k")]
    [InlineData(12_345, "12.3k")]
    [InlineData(100_000, "100k")]
    [InlineData(999_999, "999k")]
    [InlineData(1_000_000, "1M")]
    [InlineData(62_340_000, "62.3M")]
    [InlineData(2_147_483_647, "2.14B")]
    [InlineData(63_111_111_111, "63.1B")]
    [InlineData(3_045_000_400_000, "3.04T")]
    [InlineData(999e15, "999Q")]
    [InlineData(double.MaxValue, "999Q")]
    [InlineData(999.5, "999")]
    [InlineData(12.5, "12.5")]
    [InlineData(0.125, "0.12")]
    [InlineData(0.0001234, "0")]
    [InlineData(0.000001234, "0")]
    [InlineData(-1_234, "-1.23k")]
    public void Amounts_are_cut_to_four_characters(double amount, string text) => Assert.Equal(text, NumberUtils.ToShortScale(amount));

    [Fact]
    public void Floats_show_their_precision() => Assert.Equal("3.29B", NumberUtils.ToShortScale(3_300_000_000f));

    [Fact]
    public void A_culture_with_commas_changes_nothing()
    {
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        culture.NumberFormat.NumberDecimalSeparator = ",";
        culture.NumberFormat.NumberGroupSeparator = ".";
        var before = CultureInfo.CurrentCulture;
        try
        {
            CultureInfo.CurrentCulture = culture;
            Assert.Equal("1.23k", NumberUtils.ToShortScale(1_234));
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
    }
}
