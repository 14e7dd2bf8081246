/*
 * Turns a promise into a journey or a window, by its kind and by which of its fields are filled.
 * The first matching case wins, so the order of the cases decides where a promise with several
 * filled fields leads.
 */
namespace Quenvell.Game;

/// <summary>Takes the player to something that they were promised.</summary>
public sealed class WayToPromise(WayToPlanet space, WayToPlace buildings, Machines machines, SignalBus signalBus)
{
    public void Take(Promise promise)
    {
        switch (promise)
        {
            case { Kind: PromiseKindEnum.Ending }:
                signalBus.Fire<GameStatementSignal>();
                break;
            // Must stay above the planet cases: a letter can carry the planet where it was
            // written, and would otherwise lead there.
            case { Kind: PromiseKindEnum.Letter }: signalBus.Fire(WindowSignal.Open(WindowTypeEnum.MailboxWindow)); break;
            case { Planet: { } town, Kind: PromiseKindEnum.Town or PromiseKindEnum.Wish or PromiseKindEnum.Product }: space.Visit(town); break;
            case { Planet: { } planet }: space.Take(planet); break;
            // Stands before the general field case, so that the race signal is fired before the
            // player is taken to the field.
            case { Kind: PromiseKindEnum.Flight }:
                signalBus.Fire<RaceSignal>();
                buildings.Take(promise.Field);
                break;
            case { Field: { } field }: buildings.Take(field); break;
            case { Star: { } star }: space.Take(star); break;
            // A crew with a known reward opens the window with that resource and amount. Without
            // one, it falls through to the plain expedition window below.
            case { Kind: PromiseKindEnum.Crew, Reward: not ResourceTypeEnum.None }:
                signalBus.Fire(new ExpeditionWindowSignal(promise.Reward, promise.Amount));
                break;
            case { Kind: PromiseKindEnum.Expedition or PromiseKindEnum.Crew }: signalBus.Fire(WindowSignal.Open(WindowTypeEnum.ExpeditionWindow)); break;
            case { Kind: PromiseKindEnum.Capsule }: signalBus.Fire<OpenSchrodingerCapsuleSignal>(); break;
            case { Kind: PromiseKindEnum.Upgrade }: signalBus.Fire(WindowSignal.Open(WindowTypeEnum.UpgradesWindow)); break;
            // If there is no machine for the building, the guard fails and the default case leads
            // to the building itself.
            case { Resource: not ResourceTypeEnum.None } when machines[promise.Building] is { } machine:
                buildings.Take(machine, promise.Resource, promise.Amount, promise.Gain);
                break;
            default: buildings.Take(promise.Building); break;
        }
    }
}
