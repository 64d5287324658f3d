using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Tests.Game;
using Tessary.World;

namespace Tessary.Client.Tests.Content;

/// <summary>
/// German needs more room than English. With TESSARY_PICTURES set to a folder, it leaves a picture of each tab.
/// </summary>
public sealed class EveryGermanWindowTests
{
    private static readonly string? PictureFolder = Environment.GetEnvironmentVariable("TESSARY_PICTURES");

    [Theory]
    [InlineData("theater_zodiac", null)]
    [InlineData("tile_amuni", "tile_amuni")]
    [InlineData("tile_mistyforest", "tile_mistyforest")]
    [InlineData("shuffle_garden", "shuffle_garden")]
    [InlineData("shuffle_postal", "shuffle_postal")]
    public void No_text_of_any_tab_is_cut_short(string firstEvent, string? board)
    {
        using var mayor = new Mayor(StartingWorld.Advanced, market: Market.DE_MARKET, firstEvent: firstEvent);
        var client = mayor.Client;
        mayor.AwaitEvent();
        SampleAttribute.Prepare(client);
        client.Stage.ScreenSize = new(1280, 720);
        List<string> cutShort = [];

        foreach (var name in EveryWindow.Names().Where(name => EveryWindow.BoardOf(name) == board))
        {
            var window = EveryWindow.Open(client, name);
            client.Host.RunFor(0.5);
            if (client.Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(window)?.Node is { } view)
            {
                Look(view, name);
                var tabs = view.GetInChildren<DialogDefaultStyle>()?.TabContainer?.GetAllInChildren<Button>().Skip(1).ToList()
                    ?? [];
                foreach (var tab in tabs.Where(tab => tab.Node.IsActiveInHierarchy))
                {
                    client.Host.Click(tab.Node);
                    client.Host.RunFor(0.5);
                    Look(view, $"{name}-{tab.Node.GetInChildren<Text>()?.Text}");
                }
            }

            client.Get<CloseAllDialogsCommand>().Execute();
            client.Host.RunFor(0.5);
        }

        Assert.Empty(cutShort);

        void Look(Node view, string name)
        {
            if (PictureFolder is not null)
                client.Host.SavePicture(Path.Combine(Directory.CreateDirectory(PictureFolder).FullName, $"de-{name}.png"));

            // The mailbox shows only how a letter begins.
            cutShort.AddRange(view.GetAllInChildren<Text>()
                .Where(text => text.IsActiveAndEnabled && text.TextLayout.IsShortened && text.Node.Name != "peekText")
                .Select(text => $"{name}: {text.Text}"));
        }
    }
}
