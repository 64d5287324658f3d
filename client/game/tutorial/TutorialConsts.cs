using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.WorldMap;

namespace Tessary.Client.Game.Tutorial;

/// <summary>A pair of values. The tutorial uses the first one for humans and the second one for elves.</summary>
public sealed record SelectableTuple<T>(T FirstValue, T SecondValue)
{
    public T Get(bool first) => first ? FirstValue : SecondValue;
}

/// <summary>
/// The controls, buildings, technologies and cells that the tutorial uses. The city that the server creates for a new player must
/// match them.
/// </summary>
public static class TutorialConsts
{
    /// <summary>
    /// Delays in seconds: before a step darkens the screen around its target, and while the camera moves to a building.
    /// </summary>
    public const float WaitTimeForScreenMask = 2, WaitTimeForCameraMovement = 0.6f;

    /// <summary>
    /// An offset from the screen's centre that keeps a building clear of the speech bubble. 1 is half the screen's height.
    /// </summary>
    public static readonly Vector2 BelowSpeech = new(0, -0.4f);

    public static class ButtonKeys
    {
        public const string Build = "BuildButton", Move = "MoveButton", Accept = "AcceptButton", ExitMode = "ExitModeButton",
            TechTree = "TechTreeButton", SpendMaxKp = "SpendMaxKPButton", FinishResearch = "FinishResearchButton",
            RewardScreenAccept = "RewardScreenAcceptButton", BackToCity = "BackToCityButton", Produce = "ProduceButton",
            ResidentialUpgrade = "ResidentialUpgradeButton", UpgradeBuilding = "UpgradeBuildingButton",
            WorldMap = "WorldMapButton",
            ScoutConfirm = "ScoutConfirmButton", EncounterNegotiation = "EncounterNegotiationButton",
            ProvinceBack = "ProvinceBackButton", WorkerHutUpgrade = "WorkerHutUpgradeButton",
            WorkerHutInfo = "WorkerHutInfoButton",
            PremiumConfirmationAccept = "PremiumConfirmationAcceptButton", QuestPanelHandle = "QuestPanelHandleButton",
            MilestoneHud = "MilestoneHud", FullScreen = "FullScreenButton", CultureTab = "Tab3";
    }

    public static class ProductionCards
    {
        public const string Supplies = "supplies_0";
    }

    public static class BuildingConfigIDs
    {
        public static readonly SelectableTuple<string>
            ResidenceConfigId = new("R_Humans_Residential_1", "R_Elves_Residential_1"),
            WorkshopConfigId = new("P_Humans_Workshop_1", "P_Elves_Workshop_1"),
            FootpathConfigId = new("S_Humans_Trail", "S_Elves_Trail"),
            CultureConfigId = new("A_Humans_Statue_1", "A_Elves_Signpost_1");
    }

    public static class TechConfigIDs
    {
        public static readonly SelectableTuple<string>
            WorkshopTechConfigId = new("humans_workshop_s", "elves_workshop_s"),
            CultureTechConfigId = new("humans_wealth_s_1", "elves_wealth_s_1");
    }

    public static class GridPositions
    {
        public static readonly GridPosition CultureBuildingPosition = new(22, 4), WorkerHutBuildingPosition = new(21, 0);

        public static readonly SelectableTuple<GridPosition>
            ResidentialBuildingPosition = new(new(15, 9), new(15, 8)),
            StreetPlacePosition = new(new(17, 9), new(17, 8));

        public static readonly SelectableTuple<GridPosition[]> AdditionalStreetPlacePositions =
            new([new(17, 8), new(17, 7)], [new(17, 7), new(17, 6)]);

        public static SelectableTuple<GridPosition> WorkshopBuildingPosition(bool isNewLayout) =>
            isNewLayout ? new(new(18, 7), new(18, 6)) : new(new(18, 9), new(18, 8));

        public static SelectableTuple<GridPosition> WorkerHutBeforeMovePosition(bool isNewLayout) =>
            isNewLayout ? new(new(23, 11), new(18, 9)) : new(new(22, 10), new(22, 10));
    }

    public static class WorldMapCoordinates
    {
        public static readonly OffsetCoordinate WorldMapCoordinate = new(0, -1);
    }
}
