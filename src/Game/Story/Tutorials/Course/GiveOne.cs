namespace Quenvell.Game;

/// <summary>Gives the player one of a resource if they have none, for lessons in which something is paid.</summary>
internal abstract class GiveOne(
    TutorialStepCustomActionTypeEnum type, ResourceTypeEnum resource, ResourcesMediator wallet, SignalBus signalBus) : ITutorialAction
{
    public TutorialStepCustomActionTypeEnum Type => type;

    public void Run(TutorialStepSO step)
    {
        if (wallet.ReturnResourceValue(resource) > 0) return;
        signalBus.Fire(ResourceSignal.Add(resource, 1));
    }
}

internal sealed class GiveTicket(ResourcesMediator wallet, SignalBus signalBus)
    : GiveOne(TutorialStepCustomActionTypeEnum.GiveTicketIfPlayerDontHaveOne, ResourceTypeEnum.Skipits, wallet, signalBus);

internal sealed class GiveTachyon(ResourcesMediator wallet, SignalBus signalBus)
    : GiveOne(TutorialStepCustomActionTypeEnum.GiveTachyonIfPlayerDontHaveOne, ResourceTypeEnum.Tachyon, wallet, signalBus);
