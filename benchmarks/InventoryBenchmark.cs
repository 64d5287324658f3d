/*
 * Checks that the cost of the inventory window hardly grows with the number of items, by comparing
 * 2,000 entries with 50 in one session. Run first cuts the client off from the world's answers,
 * then feeds it made-up items as if the backend had sent them. Open is measured in the first
 * comparison, but merely prepares the second, where Type is measured.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Platform.Ui.Controls;

namespace Tessary.Benchmarks;

/// <summary>A hoarder's inventory against a newcomer's.</summary>
internal sealed class InventoryBenchmark : IBenchmark
{
    /// <summary>
    /// Forty times the items may cost at most 1.5 times as much to open, and 1.6 times as much to
    /// search.
    /// </summary>
    private const int Many = 2000, Few = 50;

    public void Run(Report report)
    {
        using var session = new Session();
        var designs = session.Get<ICityEntityConfigsModelDataProvider>().GetCityEntitiesForType(CityEntityType.CULTURE);

        // Discards all requests, because the world's answers would replace the benchmark's items with the player's own.
        ((MessageBackendSubscriber)session.Get<IQuorMessenger>()).SubscribeBackend((_, _, _) => { }, ConnectionProviderType.HTTP);

        report.Ratio("opening it", 1.5, () => Open(Many), () => Open(Few), 1, Close, Close);
        report.Ratio("typing a letter", 1.6, Type, Type, 1, () => Reopen(Many), () => Reopen(Few));

        void Close()
        {
            session.Get<CloseAllDialogsCommand>().Execute();
            session.Host.RunFor(0.5);
        }

        // Ids run from 1 to the number of entries, and the remainder spreads them over the
        // designs: with 300 designs, id 2000 gets the design at index 200.
        void Open(int entries)
        {
            session.Get<OpenDialogCommand>().Execute(DialogConstants.Inventory);
            session.Frame();
            ((BackendMessageReceiver)session.Get<IQuorMessenger>()).ReceiveBackendMessage(new ResponseInventoryServiceUpdateItems
            {
                ResponseData =
                [
                    .. Enumerable.Range(1, entries).Select(id => new InventoryItemVO
                    {
                        id = id, amount = 1, type = "city_entity", subtype = designs[id % designs.Count].Id, changedAt = id,
                    }),
                ],
            });
            // These frames count towards the measured cost of opening.
            for (var i = 0; i < 5; i++)
                session.Frame();
        }

        void Reopen(int entries)
        {
            Close();
            Open(entries);
            session.Host.RunFor(0.5);
        }

        // Single throws unless there is exactly one search field, so the inventory must be open.
        void Type()
        {
            session.Host.Stage.Scenes.FindAll<AbstractSearchFieldComponent>().Single()
                .Node.GetInChildren<InputField>()!.Text = "a";
            session.Frame();
            session.Frame();
        }
    }
}
