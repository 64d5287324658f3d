/*
 * Declares the dialogs of challenge events as shared static fields, so that callers name a field
 * instead of repeating the string key. All of them are non-modal and are created once, when the
 * class is initialised. The overview and the intro each come as a pair, in which the second key is
 * the first with "_content" appended.
 */
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog ChallengeEventOverview = Dialog.CreateNonModal("ThresholdEvent");
    public static readonly Dialog ChallengeEventOverviewContent = Dialog.CreateNonModal("ThresholdEvent_content");
    /// <summary>
    /// The type argument makes the intro take an event, which the overview does not.
    /// </summary>
    public static readonly Dialog<ISeasonalEvent> ChallengeEventIntro = Dialog<ISeasonalEvent>.CreateNonModal("ThresholdStart");
    public static readonly Dialog<ISeasonalEvent> ChallengeEventIntroContent =
        Dialog<ISeasonalEvent>.CreateNonModal("ThresholdStart_content");
    public static readonly Dialog ChallengeEventMilestoneBuildingTooltip =
        Dialog.CreateNonModal("ChallengeEventMilestoneBuildingTooltip");
    public static readonly Dialog ChallengeEventMilestoneItemTooltip =
        Dialog.CreateNonModal("ChallengeEventMilestoneItemTooltip");
    public static readonly Dialog ChallengeEventMilestonePortraitTooltip =
        Dialog.CreateNonModal("ChallengeEventMilestonePortraitTooltip");
    public static readonly Dialog ChallengeEventSlotTooltip = Dialog.CreateNonModal("ChallengeEventSlotTooltip");
}
