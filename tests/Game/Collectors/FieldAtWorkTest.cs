using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class FieldAtWorkTest : IDisposable
{
    private readonly FieldsInWorld _world = new();

    private PlayedGame Game => _world.Game;

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(HotSpotFieldTypeEnum.Gravity, 0, 40, 0)]
    [InlineData(HotSpotFieldTypeEnum.Magnetic, 16, 1, 15)]
    public void A_field_with_a_graviton_and_a_string_earns_without_the_player(HotSpotFieldTypeEnum type, int before, int quarks, int nucleons)
    {
        var field = _world.Field(type);
        Game.Pay(Quark, before);
        Game.Automate(field);
        Game.Play(220);
        Assert.Equal((quarks, nucleons), (Game.Owned(Quark), Game.Owned(Nucleon)));
    }
}
