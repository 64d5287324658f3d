/*
 * Supplies the texts of two error popups about a message's recipient: one for players who enter
 * themselves, and one that quotes the name that was not found.
 */
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Game.Social.Mail;

public sealed class CannotAddYourselfErrorPopupConfiguration : ErrorPopupConfiguration
{
    public override string Title => this._("Message Error ");

    public override string Content => this._("You cannot send a message to yourself.");
}

public sealed class PlayerNotFoundErrorPopupConfiguration(string name) : ErrorPopupConfiguration
{
    public override string Title => this._("Message Error ");

    public override string Content => this._("You entered an invalid player name: %s", name);
}
