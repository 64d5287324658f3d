using Tessary.Client.Game.Events.Leagues;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog EventLeaguesWindow = Dialog.CreateNonModal("EventLeagues", baseLayer: 4800);
    public static readonly Dialog EventLeaguesWindowContent = Dialog.CreateNonModal("EventLeagues_content");
    public static readonly Dialog<EventLeagueEndReward> EventLeaguesRewardWindow =
        Dialog<EventLeagueEndReward>.CreateNonModal("RewardLeagues", baseLayer: 4800);
    public static readonly Dialog<EventLeagueEndReward> EventLeaguesRewardWindowContent =
        Dialog<EventLeagueEndReward>.CreateNonModal("RewardLeagues_content");
}
