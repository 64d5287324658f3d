using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class EventRotationTests
{
    [Fact]
    public void The_next_event_opens_a_window_of_its_own_without_a_restart()
    {
        using var mayor = new Mayor(StartingWorld.Advanced, firstEvent: "carnival_xx");
        var client = mayor.Client;
        Open(DialogConstants.Carnival20TheaterEventOverview);

        mayor.Wait(8 * 86_400);
        client.Host.RunFor(3);
        Assert.False(client.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.GenericErrorPopup));

        Open(DialogConstants.TheaterZodiacMain);
        Assert.Empty(client.Problems);

        void Open(Dialog expected)
        {
            // It begins when it can introduce itself, after what the last one still owed.
            while (!client.Get<ICurrencyEventDataProvider>().IsEventActive())
            {
                client.Get<CloseCurrentDialogCommand>().Execute();
                client.Host.RunFor(1);
            }

            mayor.AwaitEvent();
            Assert.Same(expected, client.Get<ICurrencyEventAssetProvider>().GetEventAssetMapping().EventMain);
            client.Get<OpenDialogCommand>().Execute(expected);
            client.RunUntil(() => client.Get<IDialogModelDataProvider>().HasOpenDialog(expected));
            client.Host.RunFor(2);
        }
    }
}
