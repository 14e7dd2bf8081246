namespace Quenvell.Game;

/// <summary>Gives the player one of a resource if they have none, for lessons in which something is paid.</summary>
internal abstract class GiveOne(
    TutorialStepCustomActionTypeEnum type, ResourceTypeEnum resource, ResourcesMediator resources, SignalBus signalBus) : ITutorialAction
{
    public TutorialStepCustomActionTypeEnum Type => type;

    public void Run(TutorialStepSO step)
    {
        if (resources.ReturnResourceValue(resource) > 0) return;
        signalBus.Fire(ResourceSignal.Add(resource, 1));
    }
}

internal sealed class GiveTicket(ResourcesMediator resources, SignalBus signalBus)
    : GiveOne(TutorialStepCustomActionTypeEnum.GiveTicketIfPlayerDontHaveOne, ResourceTypeEnum.Skipits, resources, signalBus);

internal sealed class GiveTachyon(ResourcesMediator resources, SignalBus signalBus)
    : GiveOne(TutorialStepCustomActionTypeEnum.GiveTachyonIfPlayerDontHaveOne, ResourceTypeEnum.Tachyon, resources, signalBus);
