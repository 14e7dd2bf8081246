using static Quenvell.Game.InputStateEnum;

namespace Quenvell.Tests;

public sealed class InputStateTest
{
    [Theory]
    [InlineData(Default, Default)]
    [InlineData(Default, Default, Block, None)]
    [InlineData(Default, Default, Block, Block, None)]
    [InlineData(Placement, Placement, Block, Default, None)]
    [InlineData(Default, Default, Placement, None)]
    [InlineData(Default, Default, Placement, None, None)]
    [InlineData(SolarSystem, Default, SolarSystem, Block, None)]
    [InlineData(Block, Default, Block)]
    public void The_state_None_restores_the_previous_state(InputStateEnum expected, params InputStateEnum[] asked)
    {
        var model = new GameInputModel(new PlayerHolds());
        foreach (var state in asked) model.Change(new InputStateContainer(state, 0));

        Assert.Equal(expected, model.InputStateContainer.State);
    }
}
