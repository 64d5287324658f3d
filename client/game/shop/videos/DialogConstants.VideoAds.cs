/*
 * Adds the video ad dialogs to the shared constants; the two for research points are opened with a
 * string as their parameter.
 */
namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    /// <summary>
    /// PracticeVideos opens this window for each video. It is the only dialog here with an explicit
    /// base layer.
    /// </summary>
    public static readonly Dialog MockupAdWindow = Dialog.CreateNonModal("MockupAdWindow", baseLayer: 4800);
    public static readonly Dialog MockupAdWindowContent = Dialog.CreateNonModal("MockupAdWindow_content");
    public static readonly Dialog TabVideoAdHobbyRoomContent = Dialog.CreateNonModal("VideoAdHobbyRoom_content");
    public static readonly Dialog<string> WatchResearchKpVideoAd = Dialog<string>.CreateNonModal("WatchResearchKpVideoAd");
    public static readonly Dialog<string> WatchResearchKpVideoAdContent =
        Dialog<string>.CreateNonModal("WatchResearchKpVideoAd_content");
}
