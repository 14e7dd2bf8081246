/*
 * Checks the cards that open at gravity and magnetic fields: what they promise, how their buttons
 * react, and when they close or turn transparent. The tests load the UI scene first, bring the
 * player to a field by flight or by signal, let the game play, and then read widgets by name.
 * Clicks and presses go through the game, so the state of the field, the wallet and the layout can
 * be compared after each one.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class FieldBillboardTest : IDisposable
{
    private readonly FieldsInWorld _world = new();

    private PlayedGame Game => _world.Game;

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Among_atoms_the_card_promises_what_comes()
    {
        Game.Load(SceneTypeEnum.UI);
        Game.Show(LayerTypeEnum.Atom);
        var field = _world.Field(HotSpotFieldTypeEnum.Magnetic);
        _world.FlyTo(field);
        Game.Play(1);
        var card = Game.Scene(SceneTypeEnum.UI).Find<Widget>("BillboardMagnetic");
        Assert.True(card.ActiveInTree);
        Game.PayEach(1000, Quark, Nucleon, Electron);
        // Bought before the labels are read, so the promise has to include the upgrade.
        Game.Do(() => Game.Get<MagneticFieldUpgrades>().Buy(field, MagneticFieldsUpgradeTypeEnum.ProductionAmount));
        var promised = (card.Find<Label>("Value2").Text, card.Find<Label>("Value3").Text);

        Game.Do(() => _world.Gluon.FeedFromWallet(field.OwnerUID));
        _world.FlyTo(field.Place + new Vector3(150, 0, 0)); // The pilot would gather some at once.
        // A new magnetic field produces for 60 seconds, so its products are out after 61.
        _world.LetPass(61);
        // Counts the particles that really came by their resource. If hydrogen or helium were
        // missing, the lookup below would throw.
        var came = _world.Swarm(field).CountBy(particle => _world.World.Get<ParticleComponentData>(particle).ResourceType).ToDictionary();
        Assert.Equal(promised, ($"{came[Hydrogen]}", $"{came[Helium]}"));
        Assert.True(came[Hydrogen] > came[Helium]);
    }

    [Fact]
    public void The_buttons_of_a_gluon_field_keep_their_places_and_a_double_click_pays_for_one_thing()
    {
        var field = _world.Field(HotSpotFieldTypeEnum.Magnetic);
        // Quarks for exactly one filling. The other amounts are noted before 9 of each are added,
        // so the sum at the end does not depend on what the game starts with.
        Game.Pay(Quark, field.ParticlesCapacity);
        var (skipits, tachyons) = (Game.Owned(Skipits), Game.Owned(Tachyon));
        Game.PayEach(9, Skipits, Tachyon);
        var card = ShowCard(field);
        // These three are compared after every double click. The boost and speed-up buttons are
        // not, as they are clicked only in their own step.
        Widget[] buttons = [card.Find<Widget>("UnloadButton"), card.Find<Widget>("OpenButton"), card.Find<Widget>("UpgradeButton")];
        var places = Places();

        DoubleClick("UnloadButton");
        Assert.Equal((HotSpotFieldStateEnum.Production, places), (field.FieldState, Places()));
        DoubleClick("BoostButton");
        Assert.Equal((1, places), (field.AppliedBoosterIndex, Places()));
        DoubleClick("SpeedUpButton");
        Assert.Equal((HotSpotFieldStateEnum.CollectProducts, places), (field.FieldState, Places()));
        // Of the 9 skipits one is spent, hence + 8, and the boost is charged once. A second click
        // that paid for anything would lower one of the numbers.
        Assert.Equal((skipits + 8, tachyons + 9 - FieldBooster.Tachyons), (Game.Owned(Skipits), Game.Owned(Tachyon)));
        Assert.Empty(CanvasCheck.Find(card));

        // On a smaller screen the card has less room. After a moment for the layout it must not
        // overlap any box of the HUD.
        Game.Get<Stage>().Screen = new Vector2(800, 450);
        Game.Play(0.1);
        Assert.DoesNotContain(Game.Get<HudParts>().Boxes.ToArray(), part => part.Meets(card.ScreenBox));

        // Rounded to whole units, so tiny shifts of the layout do not count as a move.
        string Places() => string.Join(' ', buttons.Select(static button => $"{button.ScreenBox.Centre:F0}"));

        void DoubleClick(string name)
        {
            // The place is looked up once, so the second click hits the same spot even if another
            // button has appeared there.
            var place = card.Find<Widget>(name).ScreenBox.Centre;
            Game.Click(place);
            Game.Tick(6);
            Game.Click(place);
            Game.Play(2); // The card has swollen.
        }
    }

    [Fact]
    public void Filling_is_heard_and_rests_for_a_second_even_if_the_wallet_is_empty()
    {
        var button = ShowCard(_world.Field(HotSpotFieldTypeEnum.Magnetic)).Find<Button>("UnloadButton");
        // Listening has to start before the press, or the sound would be missed.
        var heard = Game.Listen<AudioPlayerSignal>();
        Game.Press(button);
        Assert.Equal((AudioClipTypeEnum.UnloadParticleSound, false), (Assert.Single(heard).AudioClipType, button.Interactable));
        // 0.9 + 0.1 seconds make up the full second of rest. This test pays nothing in, so the
        // rest does not depend on a successful filling.
        Game.Play(0.9);
        Assert.False(button.Interactable);
        Game.Play(0.1);
        Assert.True(button.Interactable);
    }

    [Fact]
    public void The_card_closes_when_the_player_leaves_two_fields_at_once_and_the_second_is_forgotten()
    {
        Game.Load(SceneTypeEnum.UI);
        var field = _world.Field(HotSpotFieldTypeEnum.Gravity).OwnerUID;
        Game.Meet(GameEntityTypeEnum.GravityField, field);
        var card = Game.Scene(SceneTypeEnum.UI).Find<Widget>("SimplifiedBillboardGravity");
        Assert.True(card.Active);
        // This UID belongs to no field, and its exit is never reported. Leaving the real field
        // must be enough to close the card.
        Game.Meet(GameEntityTypeEnum.GravityField, "forgotten");
        Game.Meet(GameEntityTypeEnum.GravityField, field, hasEntered: false);
        Assert.False(card.Active);
    }

    [Fact]
    public void The_card_turns_to_glass_without_flickering_while_the_pilot_flies_behind_it()
    {
        // The W key steers the pilot only with this input map. It is held until the card begins to
        // fade.
        Game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        var card = ShowCard(_world.Field(HotSpotFieldTypeEnum.Magnetic));
        Assert.Equal(1, card.Solidity);
        Game.Host.Give(new InputEvent(InputEventKind.KeyDown, Key.W));
        Game.PlayUntil(() => card.Solidity < 1);
        Game.Host.Give(new InputEvent(InputEventKind.KeyUp, Key.W));
        for (var (before, tick) = (1f, 0); tick < 30; (before, tick) = (card.Solidity, tick + 1))
        {
            Assert.InRange(card.Solidity, before - 0.1f, before);
            Game.Tick();
        }

        Assert.InRange(card.Solidity, 0.3f, 0.5f);
    }

    /// <summary>
    /// Suits magnetic fields only, as it looks for their card by name. The second of play gives the
    /// card time to open.
    /// </summary>
    private Widget ShowCard(HotSpotData field)
    {
        Game.Load(SceneTypeEnum.UI);
        _world.FlyTo(field);
        Game.Play(1);
        return Game.Scene(SceneTypeEnum.UI).Find<Widget>("BillboardMagnetic");
    }
}
