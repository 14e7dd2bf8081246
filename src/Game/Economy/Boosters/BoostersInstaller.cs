/*
 * Binds the booster services, puts three booster buttons in the corner of the HUD with ascending
 * order values, and adds the border to the world.
 */
namespace Quenvell.Game;

public sealed class BoostersInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<BoostTimeController>();
        bind.Single<GlobalBoosters>();
        bind.Hud(HudPlaceEnum.Corner, "Boosters/Booster2.xml", order: 10);
        bind.Hud(HudPlaceEnum.Corner, "Boosters/Booster4.xml", order: 11);
        bind.Hud(HudPlaceEnum.Corner, "Boosters/Booster10.xml", order: 12);
        bind.World("Boosters/BoostBorder.xml");
    }
}
