using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Fellowships.Adventures;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<ISeasonalEvent> FellowshipAdventureEventIntro =
        Dialog<ISeasonalEvent>.CreateNonModal("FellowshipAdventureStart");
    public static readonly Dialog<ISeasonalEvent> FellowshipAdventureEventIntroContent =
        Dialog<ISeasonalEvent>.CreateNonModal("FellowshipAdventureStart_content");
    public static readonly Dialog FellowshipAdventureReward = Dialog.CreateNonModal("FellowshipAdventureReward", baseLayer: 4000);
    public static readonly Dialog FellowshipAdventureRewardContent = Dialog.CreateNonModal("FellowshipAdventureReward_content");
    public static readonly Dialog<IWaypoint> FellowshipAdventureWaypoint =
        Dialog<IWaypoint>.CreateNonModal("FellowshipAdventureWaypoint");
    public static readonly Dialog<IWaypoint> FellowshipAdventureWaypointContent =
        Dialog<IWaypoint>.CreateNonModal("FellowshipAdventureWaypoint_content");
    public static readonly Dialog<string> ChestPayInPopup = Dialog<string>.CreateModal("PayinPopup");
    public static readonly Dialog<string> ChestPayInPopupContent = Dialog<string>.CreateModal("PayinPopup_content");
    public static readonly Dialog FellowshipAdventureQuestBoard =
        Dialog.CreateNonModal("QuestFellowshipAdventure", baseLayer: 4800);
    public static readonly Dialog FellowshipAdventureQuestBoardContent =
        Dialog.CreateNonModal("QuestFellowshipAdventure_content");
    public static readonly Dialog<ContributorsRankingParam> WaypointRankingFellowshipAdventure =
        Dialog<ContributorsRankingParam>.CreateModal("WaypointRankingFellowshipAdventure");
    public static readonly Dialog<ContributorsRankingParam> WaypointRankingFellowshipAdventureContent =
        Dialog<ContributorsRankingParam>.CreateModal("WaypointRankingFellowshipAdventure_content");
    public static readonly Dialog FellowshipAdventureAllContributorsContributedTooltip =
        Dialog.CreateNonModal("AllContributorsContributedTooltip");
    public static readonly Dialog FellowshipAdventureContributorsTooltip = Dialog.CreateNonModal("ContributorsTooltip");
    public static readonly Dialog FellowshipAdventureItemTooltip = Dialog.CreateNonModal("FellowshipAdventureItemTooltip");
}
