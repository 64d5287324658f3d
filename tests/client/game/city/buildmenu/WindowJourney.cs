using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Resources;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>A mouse in the windows of a real city. With TESSARY_PICTURES set, it leaves pictures.</summary>
public abstract class WindowJourney(StartingWorld start, Market? market = null) : IDisposable
{
    private protected Mayor Mayor { get; } = new(start, market: market);

    private protected Core.Accounts.Player Player => Mayor.Player;

    protected HeadlessHost Host => Mayor.Client.Host;

    protected int Diamonds => Mayor.Has(ResourceType.PREMIUM);

    public void Dispose() => Mayor.Dispose();

    protected static string Label(Node node, string name) =>
        node.GetAllInChildren<Text>().First(text => text.Node.Name == name).Text;

    protected static ButtonComponent ButtonOf(Component owner, string name) =>
        owner.Node.GetAllInChildren<ButtonComponent>().First(button => button.Node.Name == name);

    /// <summary>Those on the screen, from left to right and from top to bottom.</summary>
    protected List<T> All<T>() where T : Component =>
    [
        .. Mayor.Client.Stage.Scenes.FindAll<T>().Where(each => each.IsActiveAndEnabled)
            .OrderBy(each => each.Node.WorldRect.Center.X).ThenByDescending(each => each.Node.WorldRect.Center.Y),
    ];

    protected void Click(Component control)
    {
        Host.Click(control.Node);
        Host.RunFor(0.5);
    }

    protected void Select(ICityEntity building, DialogBase window)
    {
        Mayor.Get<CitySelectEntityCommand>().Execute(building);
        Player.See(window);
    }

    protected void Grant(ResourceType type, int amount) => Mayor.Grant(type, amount);

    protected void ConfirmDiamonds()
    {
        Player.See(DialogConstants.BuyWithPremiumConfirmation);
        Player.Click("acceptButton");
    }

    protected void AwaitNoWindow() => Player.Until(() => Player.Window is null);

    protected void Photograph(string name)
    {
        if (Environment.GetEnvironmentVariable("TESSARY_PICTURES") is not { } folder)
            return;
        Host.RunFor(0.4);
        Host.SavePicture(Path.Combine(Directory.CreateDirectory(folder).FullName, $"{name}.png"));
    }
}
