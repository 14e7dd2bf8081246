namespace Quenvell.Game;

public enum VibrationForceEnum
{
    None = 0,
    SlightVibration = 1,
    MediumVibration = 2,
    HardVibration = 3,
}
