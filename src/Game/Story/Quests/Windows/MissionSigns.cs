namespace Quenvell.UI;

/// <summary>Icons by which the kinds of missions are recognized at a glance.</summary>
internal static class MissionSigns
{
    public static string For(MissionTypeEnum kind) => kind switch
    {
        MissionTypeEnum.ResourceType or MissionTypeEnum.CollectResourceToStorage or MissionTypeEnum.Spend => "crate",
        MissionTypeEnum.Build or MissionTypeEnum.GravitonOwning => "magnet",
        MissionTypeEnum.Exp => "star",
        MissionTypeEnum.UnlockVantor => "dice",
        MissionTypeEnum.ClaimEquation => "wave",
        MissionTypeEnum.UpgradeGravityField or MissionTypeEnum.UpgradeMagneticField or MissionTypeEnum.BlackHoleUpgrade => "up",
        MissionTypeEnum.MagneticFieldProduction or MissionTypeEnum.RefuelGluonField => "bolt",
        MissionTypeEnum.ExpandArea => "target",
        MissionTypeEnum.BuildCorrect or MissionTypeEnum.StructureOwning => "hammer",
        MissionTypeEnum.Healing => "heart",
        MissionTypeEnum.GameProgress => "hourglass",
        MissionTypeEnum.MemoryGame => "layers",
        MissionTypeEnum.OpenSchrodingerBox => "box",
        MissionTypeEnum.OwnPlanets => "planet",
        MissionTypeEnum.CivilizationTask or MissionTypeEnum.CreateCivilization => "people",
        MissionTypeEnum.ResearchBlueprint or MissionTypeEnum.CreateCompound or MissionTypeEnum.CreateIsotope => "flask",
        MissionTypeEnum.CosmicStringOwning => "string",
        _ => "star",
    };
}
