/*
 * Rebuilds the list of worlds for a market and enters the one whose toggle is on. Show must run
 * before EnterChosenWorld, because it creates the entries and the key under which the choice is
 * remembered.
 */
namespace Tessary.Client.Core.Accounts.Screen;

/// <summary>
/// Lists the worlds of a market. Worlds in which the player has a city come first. Of these, the one that the player chose last
/// is preselected.
/// </summary>
public sealed class WorldListView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ToggleGroup worldsContainer = null!;
    [Wired] private readonly Template worldButtonTemplate = null!;

    [Inject] private readonly IPlayerIdentity player = null!;
    [Inject] private readonly IAccountController accountController = null!;

    private string preferredWorldKey = "";

    public void Show(CurrentMarket market)
    {
        // The key contains both player and market, so each player has a separate remembered world
        // in each market.
        preferredWorldKey = $"preferredWorld{player.Id}_{market.MarketConnectionInfo.Market.Id}";
        var preferredId = PlayerPrefsHelper.GetString(preferredWorldKey);
        // The remembered id counts only if it belongs to a registered world. If nothing is stored,
        // or the world is no longer registered, the market's own preselection is used.
        var preselected = market.RegisteredWorlds.FirstOrDefault(world => world.Id == preferredId)
            ?? market.GetPreselectedWorld();
        worldsContainer.SwitchAllOff();
        // Show can run more than once on the same screen, and without this the worlds would be
        // listed twice.
        worldsContainer.Node.RemoveAllChildren();
        // True sorts above false in descending order, so registered worlds lead. Worlds 1, 2 and 3
        // with a city only in 3 appear as 3, 1, 2.
        var worlds = market.AvailableWorlds.OrderByDescending(market.RegisteredWorlds.Contains).ThenBy(world => world.NumericId);
        foreach (var world in worlds)
        {
            var entry = Container.Instantiate<WorldButtonView>(worldButtonTemplate, worldsContainer.Node);
            entry.Init(world, market.RegisteredWorlds.Contains(world));
            entry.Toggle.Group = worldsContainer;
            entry.Toggle.IsOn = world == preselected;
        }
    }

    public void EnterChosenWorld()
    {
        // With no entry switched on there is nothing to enter, and the remembered world stays as
        // it was.
        if (worldsContainer.Active?.Node.Get<WorldButtonView>()?.World is not { } world)
            return;
        accountController.WorldLogin(world);
        PlayerPrefsHelper.SetString(preferredWorldKey, world.Id);
    }
}
