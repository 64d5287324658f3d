/*
 * Wraps a Mayor with the steps that tests of building windows share: finding a building, opening
 * its window, clicking tabs, buying and closing. Open waits until the dialog is seen, and Close
 * until it is gone, so that the next step meets a settled screen. Window and Tabs read the current
 * scene and need an open building window.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>A mayor in the advanced city who opens the windows of buildings and works them with the mouse.</summary>
internal sealed class Visit : IDisposable
{
    /// <summary>
    /// Null when the variable is not set, and then no pictures are taken.
    /// </summary>
    private static readonly string? PictureFolder = Environment.GetEnvironmentVariable("TESSARY_PICTURES");

    public Visit(StartingWorld start = StartingWorld.Advanced, Market? market = null) : this(new Mayor(start, market: market))
    {
    }

    /// <summary>
    /// The visit takes over the mayor it is given: Dispose disposes of it too.
    /// </summary>
    public Visit(Mayor mayor) => Mayor = mayor;

    public Mayor Mayor { get; }

    public Core.Accounts.Player Player => Mayor.Player;

    /// <summary>
    /// Searched anew on each access, so a caller gets the window of the moment even after a change
    /// of building.
    /// </summary>
    public BaseCityEntityWindowMediator Window => Mayor.Client.Find<BaseCityEntityWindowMediator>();

    public string[] Tabs => [.. Window.DialogComponent.Tabs.Where(tab => tab.IsActive).Select(tab => tab.NameKey)];

    /// <summary>
    /// First throws if no building of the type is wanted, so a missing one fails the test here.
    /// </summary>
    public ICityEntity Find(CityEntityType type, Func<ICityEntity, bool> isWanted) =>
        Mayor.City.GetEntitiesOfType(type).First(isWanted);

    /// <summary>Cancels or collects what the building makes.</summary>
    public ICityEntity Rest(ICityEntity entity)
    {
        // Finished goods are collected rather than cancelled, and an idle building is left as it
        // is.
        if (entity.CanCollect())
            Mayor.Collect(entity);
        else if (entity.IsProducing())
            Mayor.Get<CityProductionCancelProductionCommand>().Execute(entity, 0);
        Mayor.AwaitAnswers();
        return entity;
    }

    public void Open(ICityEntity entity)
    {
        // Those that come and go have buttons first, which lead there.
        var dialog = Mayor.Get<CityEntityTypeToDialogMapping>().GetDialogForCityEntity(entity)
            ?? DialogConstants.CityEntityExpiring;
        Player.Open(dialog, entity);
        Player.See(dialog);
    }

    public void ClickTab(string nameKey) => Player.ClickTab(this._(nameKey));

    public void Close()
    {
        Player.Click("closeButton");
        SeeNoWindow();
    }

    public void SeeNoWindow()
    {
        // The window may be gone for the player while its mediator is still in a scene, so both
        // are awaited.
        Mayor.AwaitNoWindow();
        Player.Until(() => !Mayor.Client.Stage.Scenes.FindAll<BaseCityEntityWindowMediator>().Any());
    }

    /// <summary>The number that the text of a button begins with.</summary>
    public int PriceOn(string button) => int.Parse(Player.Reachable(button).Node.GetInChildren<Text>()!.Text.Split(' ')[0]);

    /// <summary>Clicks a button that costs diamonds, and confirms.</summary>
    public void Buy(string button)
    {
        Player.Click(button);
        Player.See(DialogConstants.BuyWithPremiumConfirmation);
        Player.Click("acceptButton");
        Player.Until(() => !Player.Shows("acceptButton"));
    }

    public void Photograph(string name)
    {
        // This returns before any time passes, so the 0.6 seconds below elapse only when pictures
        // are taken, and no test may depend on them.
        if (PictureFolder is null)
            return;
        Mayor.Client.Host.RunFor(0.6);
        Mayor.Client.Host.SavePicture(Path.Combine(Directory.CreateDirectory(PictureFolder).FullName, $"{name}.png"));
    }

    public void Dispose() => Mayor.Dispose();
}
