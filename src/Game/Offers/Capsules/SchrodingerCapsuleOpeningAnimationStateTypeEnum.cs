/*
 * Steps of the opening scene. They decide what a tap does; during the animations it starts no new
 * step.
 */
namespace Quenvell.Data;

public enum SchrodingerCapsuleOpeningAnimationStateTypeEnum
{
    /// <summary>
    /// The value before the first sequence has begun.
    /// </summary>
    CreateCapsule = 0,
    TapToOpen = 10,
    TapAnimation = 20,
    CapsuleOpeningAnimation = 30,
    TapToRevealNext = 40,
    RevealAnimation = 50,
    PauseAfterLastReveal = 53,
    DestroyCapsule = 55,
    WaitForCapsuleAnimationBeforeExit = 60,
    WaitForExitScene = 70,
}
