/*
 * Checks which window each marketing call to action opens, using one advanced city for the whole
 * table. Each type goes through the handler factory, the window that results is compared with the
 * table, and all windows are closed before the next type. Mismatches are gathered and asserted
 * together, so one run names every wrong type.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Shop.Marketing;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>Whatever the marketing may call for, from the city that has everything.</summary>
public sealed class CallToActionTests
{
    /// <summary>
    /// Null means that no window may be open after the call. That covers types that open nothing
    /// here as well as one that is unknown, which must be survived without an exception.
    /// </summary>
    private static readonly (string Type, DialogBase? Window)[] Windows =
    [
        ("cashShop", DialogConstants.ShopWindow),
        ("cashShopPackageTab", DialogConstants.ShopWindow),
        ("url", DialogConstants.ShopWindow),
        ("popup", DialogConstants.ShopWindow),
        ("inventory", DialogConstants.Inventory),
        ("constructionMenu", DialogConstants.BuildingWithID),
        ("constructionMenuExpansionsTab", DialogConstants.BuildExpansion),
        ("trader", DialogConstants.CityEntityTrader),
        ("workerHut", DialogConstants.CityEntityWorkerHut),
        ("academy", DialogConstants.CityEntityAcademy),
        ("crafting", DialogConstants.CityEntityAcademy),
        ("barracks", DialogConstants.CityEntityBarrack),
        ("joinFellowship", DialogConstants.ApplyToSuggestedGuildDialog),
        ("news", DialogConstants.NewsWindow),
        ("inGameOffer", DialogConstants.InGameOffers),
        ("crossSellingUri", DialogConstants.SettingsWindow),
        ("none", null),
        ("ancientWonders", null),
        ("marketingIdentifierRequest", null),
        ("uri", null),
        ("something of tomorrow", null),
    ];

    [Fact]
    public void Each_leads_where_it_says()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.CloseGreetings();
        var calls = mayor.Get<CrmCallToActionHandlerFactory>();
        var wrong = new List<string>();

        foreach (var (type, expected) in Windows)
        {
            calls.GetHandler(new CrmCallToAction("", type, ""))();
            // A window counts only once its animation has finished. Null rows skip the wait, as it
            // would never end for them.
            if (expected is not null)
                mayor.Client.RunUntil(() => mayor.Player.Window is { FinishedAnimating: true });
            if (mayor.Player.Window?.Dialog != expected)
                wrong.Add($"{type} opened {mayor.Player.Window?.Dialog.Name ?? "nothing"}");
            // Closing may take several frames, so the loop waits until no window is left;
            // otherwise the next type could be judged by this one's window.
            mayor.Get<CloseAllDialogsCommand>().Execute();
            mayor.Client.RunUntil(() => mayor.Player.Window is null);
        }

        Assert.Empty(wrong);
        // Tested last and outside the table because it leaves the city for another game state
        // instead of opening a window.
        calls.GetHandler(new CrmCallToAction("", "worldMap", ""))();
        mayor.Player.Reach(GameStateId.WorldMap);
    }
}
