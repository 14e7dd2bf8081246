/*
 * Flies the fastest pilot with a jetpack until it is used up, and checks that the trail keeps its
 * number of pieces and does not tear. The constructor adds a measuring draw source to the game's
 * stage; each drawing overwrites its two figures, and the test reads the latest ones after playing
 * on.
 */
namespace Quenvell.Tests;

public sealed class PilotTrailTest : IDisposable
{
    private readonly PlayerInSpace _player = new();
    private readonly ShownTrail _trail;

    public PilotTrailTest()
    {
        _trail = new ShownTrail(Game.Get<RenderAssets>());
        Game.Host.Stage.Add(_trail);
        Game.BuyAll(UpgradeTypeEnum.FlyingSpeed);
    }

    private PlayedGame Game => _player.Game;

    private PlayerEquipmentManager Equipment => Game.Get<PlayerEquipmentManager>();

    public void Dispose()
    {
        // The stage belongs to the game, which goes away with the player, so the trail has to
        // leave first.
        Game.Host.Stage.Remove(_trail);
        _player.Dispose();
    }

    [Fact]
    public void The_fastest_pilot_has_a_trail_that_stays_whole_when_the_jetpack_runs_out()
    {
        Game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        Game.Host.Give(new InputEvent(InputEventKind.Wheel, Amount: new Vector2(0, 1)));
        Game.Do(() => Equipment.GrantAvailableEquipment(EquipmentTypeEnum.Jetpack, 1));
        Game.Do(() => Equipment.SetItemEquipped(EquipmentTypeEnum.Jetpack));
        Game.Host.Give(new InputEvent(InputEventKind.KeyDown, Key.W));
        Game.Play(0.8);
        Assert.InRange(_trail.Pieces, 30, 40);
        // Taken while the jetpack is worn, as the measure for the trail without it.
        var longest = _trail.Longest;
        Game.PlayUntil(() => !Equipment.Wears(EquipmentTypeEnum.Jetpack));
        Game.Tick();
        Assert.InRange(_trail.Pieces, 30, 40);
        // A gap would show as one overlong piece and a collapsed trail as none longer than 1, so
        // both ends of the range matter.
        Assert.InRange(_trail.Longest, 1, longest * 1.1f);
    }

    /// <summary>Measures the trail in each picture.</summary>
    private sealed class ShownTrail(RenderAssets assets) : IDrawSource
    {
        private readonly Material[] _materials = [assets.Material("Player/Trail"), assets.Material("Player/JetpackTrail")];

        public bool ComesLast => true;

        public int Pieces { get; private set; }

        public float Longest { get; private set; }

        public void Draw(Frame frame)
        {
            frame.IsForemost = true;
            var pieces = _materials.SelectMany(material => frame.Instances(material).Items.ToArray()).ToList();
            frame.IsForemost = false;
            Pieces = pieces.Count;
            // Without DefaultIfEmpty, Max would throw in a picture that has no trail; so it yields
            // 0.
            Longest = pieces.Select(static piece => (piece.A - piece.B).AsVector3().Length()).DefaultIfEmpty().Max();
        }
    }
}
