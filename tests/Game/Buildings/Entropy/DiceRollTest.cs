namespace Quenvell.Tests;

public sealed class DiceRollTest : IDisposable
{
    private readonly ShownInterface _interface = new();
    private readonly DiceRollSimulationController _dice;

    public DiceRollTest()
    {
        Game.ShowThroughCamera();
        _dice = Game.Make<DiceRollSimulationController>("Entropy/EntropyStructure.xml");
    }

    private PlayedGame Game => _interface.Game;

    private bool IsHeld => Game.Get<GameInputModel>().IsBlocked || !Game.Get<CanvasPointer>().Enabled;

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void The_first_throw_is_to_be_seen_and_leads_back_to_the_numbers()
    {
        Find(1);
        Assert.True(_dice.IsRolling && IsHeld);
        Game.PlayUntil(() => !IsHeld, mostTicks: 11 * GameTime.TicksPerSecond);
        Assert.True(_dice.SecondsAtRest > 1);
        Assert.True(_interface.IsOpen(WindowTypeEnum.VantorWindow));
        Game.Play(4);
        Assert.False(_dice.IsRolling);
        Assert.True(_interface.IsOpen(WindowTypeEnum.VantorWindow)); // The window stays open until the player closes it.
        _interface.Signal(new CloseAllWindowsSignal());

        Find(2);
        Assert.True(_dice.IsRolling && !IsHeld);
        Game.Play(11);
        Assert.False(_interface.IsOpen(WindowTypeEnum.VantorWindow));
    }

    [Fact]
    public void Only_the_card_of_the_structure_gives_way_to_the_die()
    {
        Game.Build(StructureTypeEnum.EntropyStructure, StructureTypeEnum.EquationStructure);
        Find(1);
        Game.PlayUntil(() => !_dice.IsRolling);
        _interface.Signal(new CloseAllWindowsSignal());
        Game.Meet(GameEntityTypeEnum.Entropy, $"{StructureTypeEnum.EntropyStructure}");
        Game.Meet(GameEntityTypeEnum.Equations, $"{StructureTypeEnum.EquationStructure}");
        Find(2);
        Game.Tick(2);
        Assert.Equal((false, true), (IsShown("OpenVantorButton"), IsShown("OpenEquationButton")));
        Game.PlayUntil(() => IsShown("OpenVantorButton"), mostTicks: 11 * GameTime.TicksPerSecond);

        bool IsShown(string name)
        {
            var button = Game.Scene(SceneTypeEnum.UI).Find<Button>(name);
            return Game.Get<CanvasPointer>().HitsAt(button.ScreenBox.Centre).Contains(button);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void However_a_throw_ends_the_player_can_go_on(bool hasRecords)
    {
        if (!hasRecords) _dice.BakedDiceRolls = [];
        Find(1);
        Game.Tick(20);
        if (hasRecords) Game.Do(_dice.Object.Destroy);
        else Assert.Single(Game.Log.TakeErrors());
        Assert.False(IsHeld);
    }

    private void Find(int number)
    {
        Game.Pay(Game.Get<EntropyManager>().GetCost(Game.Get<EntropySO>().Numbers[number - 1]));
        Game.Do(Game.Get<EntropyManager>().Claim);
        Assert.Equal(number + 1, Game.Get<EntropyManager>().VantorPlayerNumber);
    }
}
