/*
 * Puts a text on the clipboard of the current stage's host device.
 */
namespace Tessary.Client.Core.Frame.Extensions;

public static class ClipboardExtension
{
    public static void CopyToClipboard(this string text) => Stage.Current.Get<HostDevice>().Clipboard = text;
}
