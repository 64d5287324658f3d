namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog SettingsWindow = Dialog.CreateNonModal("Settings");
    public static readonly Dialog SettingsAccount = Dialog.CreateNonModal("SettingsAccount_content");
    public static readonly Dialog SettingsGameplay = Dialog.CreateNonModal("SettingsGameplay_content");
    public static readonly Dialog SettingsHelpSocial = Dialog.CreateNonModal("SettingsHelpSocial_content");
    public static readonly Dialog SettingsMore = Dialog.CreateNonModal("SettingsMore_content");
    public static readonly Dialog SubscribeNewsletter = Dialog.CreateNonModal("SubscribeNewsletter");
    public static readonly Dialog SubscribeNewsletterContent = Dialog.CreateNonModal("SubscribeNewsletter_content");
}
