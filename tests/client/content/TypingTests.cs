using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Tests.Game;
using Tessary.World;

namespace Tessary.Client.Tests.Content;

public sealed class TypingTests
{
    /// <summary>Sends a text that is refused, closes the message with Enter, and types another text without a click.</summary>
    [Fact]
    public void After_a_refusal_the_player_types_another_text_without_a_click()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var (player, host) = (mayor.Player, mayor.Client.Host);
        mayor.AwaitEvent();
        Refuse(DialogConstants.CreateUsername, "playerNameInput", request: "MobileService.renameGuest");
        Refuse(DialogConstants.CreateUsername, "playerNameInput", "confirmButton", "MobileService.renameGuest");
        Refuse(DialogConstants.GuildEditWindow, "input", "saveButton", "GuildService.createGuild");
        Refuse(DialogConstants.MessageAddRecipientWindow, "searchInput");
        Refuse(DialogConstants.Ranking, "input");
        Refuse(DialogConstants.Ranking, "input", "searchButton");

        void Refuse(Dialog window, string field, string? button = null, string? request = null)
        {
            if (request is not null)
                mayor.Faults.Refuse(request, new SoftGameExceptionVO { title = "No", message = "Taken." });
            mayor.Get<OpenDialogCommand>().Execute(window);
            player.See(window);
            var input = (InputField)player.Reachable(field);
            player.Type(field, "Zyxwvu");
            if (button is null)
                player.Press(Key.Enter);
            else
                player.Click(button);
            player.Until(() => player.Window is { FinishedAnimating: true } top && top.Dialog != window);

            host.Type("lost");
            player.Press(Key.Enter);
            player.See(window);
            host.RunFor(0.5);
            host.Type("Oak");

            Assert.Equal((window, "Oak"), (player.Window?.Dialog, input.Text));
            mayor.Get<CloseAllDialogsCommand>().Execute();
            mayor.AwaitNoWindow();
        }
    }
}
