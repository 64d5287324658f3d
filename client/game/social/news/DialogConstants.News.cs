/*
 * Declares the news window and its content, both non-modal and on the same base layer.
 */
namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog NewsWindow = Dialog.CreateNonModal("News", baseLayer: 4800);
    public static readonly Dialog NewsWindowContent = Dialog.CreateNonModal("News_content", baseLayer: 4800);
}
