/*
 * Opens the two full-storage dialogs in the tooltip rig, reads the resource rows they list and
 * taps their buttons. The commands that would discard goods or remove a building are rebound to a
 * recorder, so a test compares the text of the orders given and no city has to change. Both tests
 * go through the same open and click helpers, which also take a photograph and check for problems.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Tests.Engine.Ui.Tooltips;

namespace Tessary.Client.Tests.Game;

public sealed class FullStorageTests : TooltipGallery
{
    private readonly List<string> orders = [];

    /// <summary>
    /// The recorder instance shares the test's own list, so whatever a dialog orders can be read
    /// from the field afterwards.
    /// </summary>
    public FullStorageTests() => Rebind(container =>
    {
        container.BindCommand<CityRemoveBuildingCommand>().To((Orders o) => o.Remove);
        container.BindCommand<CityProductionDiscardProductionCommand>().To((Orders o) => o.Discard);
        container.Bind<Orders>().ToInstance(new Orders(orders));
    });

    [Theory]
    [InlineData("discardProductionButton", "discard 5")]
    [InlineData("cancelButton", "")]
    public void Goods_that_do_not_fit_can_be_discarded(string button, string order)
    {
        var content = Open(
            DialogConstants.FullStoragePopup,
            Made<ICityEntity>(("Id", 5), ("QueueCollectableResources", Amounts("steel 40, marble 12"))));

        // Sorted as strings, so the test does not depend on the order in which the dialog lists
        // the rows.
        Assert.Equal(["12", "40"], Listed(content).Order());
        ClickTwice(content, button);
        Assert.Equal(order, string.Join(',', orders));
    }

    [Theory]
    [InlineData("money 950, supplies 10", "sellButton", "250", "remove 1 True")]
    [InlineData("money 10", "cancelButton", "", "")]
    public void A_sale_lists_only_what_would_be_lost(string held, string button, string lost, string order)
    {
        // With 950 of 1000 money held, a resale of 300 has room for 50 and loses 250. The 50
        // supplies fit, so they get no row. Holding 10 money, nothing is lost and the list is
        // empty.
        Hold(held, caps: "money 1000, supplies 1000");
        var building = Build(Define("Shed", with: record => record.resale_resources = Record("money 300, supplies 50")));

        var content = Open(DialogConstants.FullStorageSellBuildingPopup, building);

        Assert.Equal(lost, string.Join(',', Listed(content)));
        ClickTwice(content, button);
        Assert.Equal(order, string.Join(',', orders));
    }

    private static IEnumerable<string> Listed(Node content) =>
        content.GetAllInChildren<ResourceSlotView>().Select(slot => Words(slot.Node));

    private Node Open(Dialog<ICityEntity> dialog, ICityEntity building)
    {
        Rig.Client.Get<OpenDialogCommand>().Execute(dialog, building);
        Rig.Host.RunFor(0.6);
        Rig.Photograph(dialog.Name);
        return Client.Find<AbstractContent>().Node;
    }

    /// <summary>
    /// The second tap lands before the host runs another frame, so a button that reacted twice
    /// would record its order twice and fail the caller's comparison. The centre is read beforehand
    /// because the first tap may already close the dialog.
    /// </summary>
    private void ClickTwice(Node content, string button)
    {
        var place = content.SelfAndDescendants().First(node => node.Name == button).WorldRect.Center;
        Rig.Host.Tap(place);
        Rig.Host.Tap(place);
        Rig.Host.RunFor(0.6);
        Assert.True(content.IsDestroyed);
        Assert.Empty(Rig.TakeProblems());
    }

    public sealed class Orders(List<string> given)
    {
        public void Remove(ICityEntity building, bool everywhere) => given.Add($"remove {building.Id} {everywhere}");

        public void Discard(ICityEntity building) => given.Add($"discard {building.Id}");
    }
}
