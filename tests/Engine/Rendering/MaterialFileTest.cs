namespace Corvamere.Engine.Tests;

public sealed class MaterialFileTest
{
    private const string Good = """
        {
          "vertex": "A.vert",
          "fragment": "A.frag",
          "pass": "Sprites",
          "values": { "size": 2.5, "tint": "#FF0000", "way": [1, 2, 3] }
        }
        """;

    [Fact]
    public void Values_take_the_form_that_the_shader_reads()
    {
        var material = Read(Good);
        Assert.Equal(
            (2.5f, new Vector4(1, 0, 0, 0), new Vector4(1, 2, 3, 0)), (material.Values.Get("size").X, material.Values.Get("tint"), material.Values.Get("way")));
    }

    [Theory]
    [InlineData("\"pass\"", "\"pas\"", "A.material.json(4,")]
    [InlineData("Sprites", "Sprits", "A.material.json(4,")]
    [InlineData("#FF0000", "red", "A.material.json(5): 'tint'")]
    [InlineData("[1, 2, 3]", "[1, \"2\"]", "A.material.json(5): 'way'")]
    public void A_mistake_is_named_with_its_line(string right, string wrong, string message)
    {
        var exception = Assert.Throws<ContentException>(() => Read(Good.Replace(right, wrong, StringComparison.Ordinal)));
        Assert.Contains(message, exception.Message, StringComparison.Ordinal);
    }

    /// <summary>
    /// The callback throws, so a material like Good must be readable without calling it.
    /// </summary>
    private static Material Read(string text) => MaterialFile.Read("A.material.json", text, _ => throw new InvalidOperationException());
}
