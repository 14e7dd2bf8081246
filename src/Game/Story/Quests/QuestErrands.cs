namespace Quenvell.Game;

/// <summary>What a scripted player does for a mission, as steps of a script. What is not here comes with gathering, or by itself.</summary>
internal static class QuestErrands
{
    private const string Nucleons = "fly to idle gluon field; fly to particles 8; press UnloadButton; fly to idle gluon field; fly to particles 8; press UnloadButton";

    public static IEnumerable<IPlayStep> For(MissionSO mission, PlayView view) =>
        PlayScript.Parse(ScriptFor(mission, view).Replace("; ", "\n", StringComparison.Ordinal)).Select(static line => line.Step);

    private static string ScriptFor(MissionSO mission, PlayView view) => mission.MissionTypeEnum switch
    {
        MissionTypeEnum.UpgradeGravityField => "fly to gravity field; press UpgradeButton; press CreateButton",
        MissionTypeEnum.UpgradeMagneticField => $"fly to gluon field; press UpgradeButton; press {mission.MagneticFieldUpgradeType}/CreateButton",
        MissionTypeEnum.RefuelGluonField or MissionTypeEnum.MagneticFieldProduction => "fly to gluon field; press UnloadButton; fly to particles 20",
        MissionTypeEnum.ResourceType when mission.TargetMissionResourceType == ResourceTypeEnum.Nucleon => Nucleons,
        MissionTypeEnum.BuildCorrect => $"fly to {mission.TargetMissionStructureType}; wait 2.5",
        MissionTypeEnum.UnlockVantor => "fly to EntropyStructure; press OpenVantorButton; take; wait 8",
        MissionTypeEnum.ClaimEquation => "fly to EquationStructure; press OpenEquationButton; take",
        MissionTypeEnum.Build => $"fly to free {FieldOf(mission)} field; press OpenButton; press {mission.TargetMissionStructureType}/Button",
        MissionTypeEnum.GravitonOwning => "fly to free gravity field; press OpenButton; press Graviton/Button",
        MissionTypeEnum.GameProgress when mission.TargetMissionValue > (int)GameProgressLayerTypeEnum.Nucleon && view.Number("wallet Nucleon") < 100 => Nucleons,
        MissionTypeEnum.GameProgress => "press EpochBar; until shown FillButton",
        _ => "",
    };

    private static string FieldOf(MissionSO mission) => mission.HotSpotFieldTypeEnum == HotSpotFieldTypeEnum.Magnetic ? "gluon" : "gravity";
}
