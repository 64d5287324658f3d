/*
 * Supplies the translated title and text of the error popup that says no videos can be watched
 * right now.
 */
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Game.Shop.Videos;

public sealed class VideoAdErrorPopupConfiguration : ErrorPopupConfiguration
{
    public override string Title => this._("VIDEO_ADS|Videos not available");

    public override string Content => this._("VIDEO_ADS|No videos are available at the moment! Please try again later!");
}
