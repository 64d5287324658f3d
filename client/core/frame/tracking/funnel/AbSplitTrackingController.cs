/*
 * Reports a player's group in an A/B test to the master server, through the sending code of the
 * base class.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Frame.Tracking.Funnel;

public sealed class AbSplitTrackingController() : AbstractMasterTrackingController("ABSplit", "/mobile/mobilemaster/ab-split")
{
    public void TrackAbSplit(string testId, string testGroup)
    {
        // Written before sending, so the line appears even if no market is selected and nothing is
        // sent.
        Log.Info($"Track ab-split: {testId} {testGroup}");
        TrackToMaster(new MobileMasterTrackAbSplitRequestVO { testId = testId, testGroup = testGroup });
    }
}
