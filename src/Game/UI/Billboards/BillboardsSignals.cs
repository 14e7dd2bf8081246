/*
 * Carries no data: its arrival alone makes BillboardDiegeticContainerController deactivate its
 * cards.
 */
namespace Quenvell.UI;

public sealed class TutorialBillboardDiegeticsDisableSignal;
