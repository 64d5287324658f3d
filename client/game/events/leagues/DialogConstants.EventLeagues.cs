namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog EventLeaguesWindow = Dialog.CreateNonModal("EventLeagues", baseLayer: 4800);
    public static readonly Dialog EventLeaguesWindowContent = Dialog.CreateNonModal("EventLeagues_content");
    public static readonly Dialog<object> EventLeaguesRewardWindow =
        Dialog<object>.CreateNonModal("RewardLeagues", baseLayer: 4800); // IEventLeagueEndReward
    public static readonly Dialog<object> EventLeaguesRewardWindowContent =
        Dialog<object>.CreateNonModal("RewardLeagues_content"); // IEventLeagueEndReward
}
